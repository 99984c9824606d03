import { DeviceEventEmitter } from 'react-native-web';

type Handler = () => boolean | null | undefined;

const handlers: Handler[] = [];
const modals: Handler[] = [];
let listening = false;

// As on the phone: an open modal has the key to itself, else the handler bound last is asked first.
const onPress = () => {
  for (const handler of [...handlers, ...modals].reverse()) {
    if (handler()) return;
  }
  BackHandler.exitApp();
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
