import type { UnknownRecord } from '../../utils/object';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface Payload {
  payload?: { deviceId?: string; fingerprint?: string; deviceInfo?: UnknownRecord };
}

const initialState: UnknownRecord = {
  deviceId: '',
  fingerprint: '',
  deviceName: '',
  brand: '',
  model: '',
  osVersionCode: '',
  osVersionName: '',
  manufacturerName: '',
  deviceLanguage: '',
  networkCarrier: '',
};

export const deviceInfoReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.SET_DEVICE_ID]: ({ payload }: Payload) => ({ deviceId: payload?.deviceId }),
  [ACTION_TYPE.SET_DEVICE_FINGERPRINT]: ({ payload }: Payload) => ({ fingerprint: payload?.fingerprint }),
  [ACTION_TYPE.SET_DEVICE_INFO]: ({ payload }: Payload) => ({ ...payload?.deviceInfo }),
});
