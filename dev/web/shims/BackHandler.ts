import { DeviceEventEmitter } from 'react-native-web';

type Handler = () => boolean | null | undefined;

const handlers: Handler[] = [];
const modals: Handler[] = [];
let listening = false;
let isHandedOn = false;

// As on the phone: an open modal has the key to itself, else the handler bound last is asked first.
const onPress = () => {
  // A modal that hands the key on does so within its own turn.
  const asked = isHandedOn ? handlers : [...handlers, ...modals];
  isHandedOn = true;
  try {
    for (const handler of [...asked].reverse()) {
      if (handler()) return;
    }
    BackHandler.exitApp();
  } finally {
    isHandedOn = false;
  }
};

const bind = (list: Handler[], handler: Handler) => {
  if (!listening) {
    listening = true;
    DeviceEventEmitter.addListener('hardwareBackPress', onPress);
  }
  list.push(handler);
  return {
    remove: () => {
      const place = list.indexOf(handler);
      if (place >= 0) list.splice(place, 1);
    },
  };
};

export const addModalBackListener = (handler: Handler) => bind(modals, handler);

export const BackHandler = {
  addEventListener: (_event: 'hardwareBackPress', handler: Handler) => bind(handlers, handler),
  exitApp: () => {
    DeviceEventEmitter.emit('devAppClosed');
  },
};
