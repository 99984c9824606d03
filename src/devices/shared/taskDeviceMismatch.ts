import { readText } from '../../utils/read';

/** A task may name the device that it is about. When another one was scanned, these are the fields of its event. */
export const taskDeviceMismatch = (taskParams: unknown, scannedDeviceId: string, merchant: unknown) => {
  const taskDeviceId = readText(taskParams, 'deviceId');
  if (!taskDeviceId || taskDeviceId === scannedDeviceId) return undefined;
  return {
    MID: readText(merchant, 'merchantId'),
    SID: readText(merchant, 'stores[0].storeId'),
    taskDeviceId,
    taskInstanceId: readText(taskParams, 'taskInstanceId'),
  };
};
