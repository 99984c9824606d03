// The browser driver ends its handles by these; the test runner's own realm lacks them on older Node versions.
Symbol.dispose ??= Symbol.for('Symbol.dispose');
Symbol.asyncDispose ??= Symbol.for('Symbol.asyncDispose');
