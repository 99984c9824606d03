// The remote control beside the phone: what a hand would do to a real one, and what its network and host do.
const frame = document.querySelector('iframe');
const panel = document.getElementById('panel');
const samples = document.getElementById('samples');
const switchList = document.getElementById('switches');
/**
 * Looked up at every use, since a reload of the frame gives it a new window with a new remote.
 */
const remote = () => {
  if (!frame.contentWindow.remote) throw new Error('The phone has not started yet.');
  return frame.contentWindow.remote;
};

/**
 * The set object holds DOM properties, not attributes, which is why textContent, checked and
 * onclick can all go through it.
 */
const add = (parent, tag, set) => {
  const element = Object.assign(document.createElement(tag), set);
  parent.append(element);
  return element;
};

const say = (text) => {
  document.getElementById('outcome').textContent = text;
};

/** A part of the panel: entries by their label with a first value, buttons by their text. A press may return a sentence. */
const section = (title, { entries = {}, buttons = {} }, parent = panel) => {
  const box = add(parent, 'section', {});
  add(box, 'h2', { textContent: title });
  // A press gets the field values in the order in which the entries are written, so 'Route or key'
  // and Parameters arrive as key and params.
  const fields = Object.entries(entries).map(([ariaLabel, value]) =>
    add(box, 'input', { ariaLabel, title: ariaLabel, placeholder: ariaLabel, value }),
  );
  for (const [textContent, press] of Object.entries(buttons)) {
    const onclick = ({ target }) => {
      try {
        // Values are read at the press, so edits count. The button comes last, which makes it the
        // first argument in a section without entries; the network button relies on that.
        const outcome = press(...fields.map((field) => field.value), target);
        // Any result but a string, such as the new length that holds.push returns, clears the last
        // outcome.
        say(typeof outcome === 'string' ? outcome : '');
      } catch (error) {
        say(error.message);
      }
    };
    add(box, 'button', { textContent, onclick });
  }
  return box;
};

const NO_SCANNER = 'No scanner is open on the phone.';
const restart = () => frame.contentWindow.location.reload();
/**
 * Turns ['a', 'b'] into { a: () => press('a'), b: () => press('b') }, the shape that section takes
 * for its buttons.
 */
const buttonsFor = (labels, press) => Object.fromEntries(labels.map((label) => [label, () => press(label)]));

/**
 * The text stands inside the label element, so a click on the words works the input too.
 */
const choice = (box, label, set) => {
  const row = add(box, 'label', {});
  add(row, 'input', set);
  row.append(label);
};

/** What the sample backend's topics offer. */
const showSamples = () => {
  const { people, codes, outside, switches } = remote().labels();
  // This runs at each load of the frame, so the old entries must go or every restart would add a
  // second set.
  samples.replaceChildren();

  const who = section('Signed in', {}, samples);
  for (const label of people) {
    const onchange = () => {
      // Has to come before the restart, which takes away the window whose remote is called here.
      remote().signInAs(label);
      restart();
    };
    choice(who, label, { type: 'radio', name: 'who', checked: remote().signedInAs() === label, onchange });
  }

  const events = {
    ...buttonsFor(outside, (label) => remote().happen(label)),
    'The wait runs out': () => remote().endPolls() || 'Nothing is waiting.',
  };
  section('The outside world', { buttons: events }, samples);

  // A scan that no scanner takes still shows the label's code, after the sentence that says so.
  const scan = (label) =>
    remote().scanCode(label) ? remote().code(label) : `${NO_SCANNER} ${remote().code(label)}`;
  for (const [heading, labels] of Object.entries(codes)) {
    section(`Scan: ${heading}`, { buttons: buttonsFor(labels, scan) }, samples);
  }

  switchList.replaceChildren();
  for (const label of switches) {
    const onchange = ({ target }) => remote().setSwitch(label, target.checked);
    choice(switchList, label, { type: 'checkbox', checked: remote().switchesOn().includes(label), onchange });
  }
};
frame.addEventListener('load', showSamples);
// The phone may have loaded before this script ran, and then its load event is already over.
if (frame.contentWindow.remote) showSamples();

const NETWORK_OFF = 'Network off';
const NETWORK_ON = 'Network on';

const phone = section('Phone', {
  buttons: {
    Back: () => remote().pressBack(),
    'To the background and back': () => remote().leaveAndReturn(),
    'Away for 15 minutes': () => {
      // The clock moves between the two states, so the app comes back to find 900000 ms gone.
      remote().setAppState('background');
      remote().moveClock(15 * 60 * 1000);
      remote().setAppState('active');
    },
    // The button's text is the only record of the state and names what the next press does: while
    // it reads 'Network off' the network is on, so the press calls setOnline(false) and the text
    // becomes 'Network on'.
    [NETWORK_OFF]: (button) => {
      const isOff = button.textContent === NETWORK_OFF;
      remote().setOnline(!isOff);
      button.textContent = isOff ? NETWORK_ON : NETWORK_OFF;
    },
    'Start again': restart,
    'Forget everything and start again': () => {
      frame.contentWindow.localStorage.clear();
      restart();
    },
  },
});
// A phone that starts again has its network back.
frame.addEventListener('load', () => {
  for (const button of phone.querySelectorAll('button')) {
    if (button.textContent === NETWORK_ON) button.textContent = NETWORK_OFF;
  }
});

section('Scanner and camera', {
  entries: { 'Code to scan': 'upi://pay?pa=Q100200300@zorvane' },
  buttons: {
    Scan: (code) => remote().scan(code) || NO_SCANNER,
    'Take a picture': () => remote().takePicture() || 'No camera is open on the phone.',
  },
});

// The typed place is put in brackets and parsed as JSON: '12.9352, 77.6245' becomes [12.9352,
// 77.6245], spread into two arguments, latitude first.
section('Position', {
  entries: { 'Latitude, longitude': '12.9352, 77.6245' },
  buttons: {
    'Move there': (place) => remote().moveTo(...JSON.parse(`[${place}]`)),
    'Outside the sector': () => remote().moveTo(13.05, 77.62),
    'After 8 seconds': () => remote().delayPosition(8000),
    'No position': () => remote().failPosition(3),
    'Position again': () => {
      // Failure and delay are set by separate buttons, so both have to be undone.
      remote().failPosition(null);
      remote().delayPosition(0);
    },
  },
});

// Parameters must be strict JSON: {id: 1} without quotes makes JSON.parse throw, and section shows
// the parser's message.
section('Message', {
  entries: { 'Route or key': 'HelpOptions', Parameters: '{}' },
  buttons: {
    Push: (key, params) => remote().push({ key, params: JSON.parse(params) }),
    'Deep link': (key, params) => remote().push({ key, params: JSON.parse(params) }, 'DEEPLINK'),
    'Push about a store': () => remote().pushAboutStore(),
  },
});

/**
 * Each hold is kept with its path, as one path may be held more than once and 'Answer again' has
 * to answer them all.
 */
const holds = [];
section('Servers', {
  entries: { 'Path of requests': 'apis/sarnet/v1/profile/idcard/:id' },
  buttons: {
    Fail: (path) => remote().fail(path),
    Hold: (path) => holds.push({ path, ...remote().hold(path) }),
    'Answer again': (path) => {
      for (const held of holds) if (held.path === path) held.answer();
      remote().restore(path);
    },
    'Refuse the token': () => remote().signOut(),
  },
});

// With an empty body the event is emitted without a second argument, not with an empty string.
section('Host event', {
  entries: { Name: 'INBOX_TOOLBAR_EVENT', 'Body as JSON, or nothing': '' },
  buttons: { Send: (name, body) => (body ? remote().emit(name, JSON.parse(body)) : remote().emit(name)) },
});
