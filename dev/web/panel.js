// The remote control beside the phone: one button for each thing that a hand would do to a real one.
const frame = document.querySelector('iframe');
const panel = document.getElementById('panel');
const remote = () => frame.contentWindow.remote;

const add = (tag, text, set = {}) => {
  const element = Object.assign(document.createElement(tag), { textContent: text }, set);
  panel.append(element);
  return element;
};

const buttons = (title, actions) => {
  add('h2', title);
  for (const [text, action] of Object.entries(actions)) add('button', text, { onclick: action });
};

buttons('Phone', {
  Back: () => remote().pressBack(),
  'To the background and back': () => remote().leaveAndReturn(),
  'Network off': (event) => {
    const isOff = event.target.textContent === 'Network off';
    remote().setOnline(!isOff);
    event.target.textContent = isOff ? 'Network on' : 'Network off';
  },
  'Clock: 15 minutes on': () => remote().moveClock(15 * 60 * 1000),
  'Start again': () => frame.contentWindow.location.reload(),
  'Forget everything and start again': () => {
    frame.contentWindow.localStorage.clear();
    frame.contentWindow.location.reload();
  },
});

add('h2', 'Scanner and camera');
const code = add('input', '', {
  placeholder: 'Code to scan',
  ariaLabel: 'Code to scan',
  value: 'upi://pay?pa=Q100200300@zorvane',
});
add('button', 'Scan', { onclick: () => remote().scan(code.value) });
add('button', 'Take a picture', { onclick: () => remote().takePicture() });

add('h2', 'Position');
const place = add('input', '', { ariaLabel: 'Latitude, longitude', value: '12.9716, 77.5946' });
add('button', 'Move there', { onclick: () => remote().moveTo(...place.value.split(',').map(Number)) });
add('button', 'Position fails', { onclick: () => remote().failPosition(3) });
add('button', 'Position works', { onclick: () => remote().failPosition(null) });

add('h2', 'Message');
const key = add('input', '', { ariaLabel: 'Route or key', value: 'HelpOptions' });
add('button', 'Push', { onclick: () => remote().push({ key: key.value }) });
add('button', 'Deep link', { onclick: () => remote().push({ key: key.value }, 'DEEPLINK') });

buttons('Session', { 'Token no longer accepted': () => remote().signOut() });
