import { DeviceEventEmitter } from 'react-native-web';

type Handler = () => boolean | null | undefined;

const handlers: Handler[] = [];
let listening = false;

// Same order as on the phone: the handler bound last is asked first.
const onPress = () => {
  for (const handler of [...handlers].reverse()) {
    if (handler()) return;
  }
  BackHandler.exitApp();
};

export const BackHandler = {
  addEventListener: (_event: 'hardwareBackPress', handler: Handler) => {
    if (!listening) {
      listening = true;
      DeviceEventEmitter.addListener('hardwareBackPress', onPress);
    }
    handlers.push(handler);
    return {
      remove: () => {
        const place = handlers.indexOf(handler);
        if (place >= 0) handlers.splice(place, 1);
      },
    };
  },
  exitApp: () => {
    DeviceEventEmitter.emit('devAppClosed');
  },
};
