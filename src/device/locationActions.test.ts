import { remote } from '../../dev/host/remoteControl';
import { settle } from '../../test/steps';
import { AppStore } from '../store/AppStore';
import { updateLocationData } from '../store/locationActions';
import { enableLocation } from './locationActions';

const state = () => {
  const { location, modal } = AppStore.getState();
  return { ...location, openGPS: modal.openGPS };
};

test('the store forgets the old position, then holds the new one or asks for the location setting', async () => {
  AppStore.dispatch(updateLocationData(1, 2));
  remote.failPosition(3);
  const asking = AppStore.dispatch(enableLocation());
  expect(state()).toMatchObject({ lat: 0, long: 0 });
  await asking;
  await settle();
  expect(state()).toEqual({ lat: 0, long: 0, openGPS: true });

  remote.failPosition(null);
  remote.moveTo(12.9, 77.6);
  const callback = jest.fn();
  await AppStore.dispatch(enableLocation(callback));
  await settle();
  expect(state()).toEqual({ lat: 12.9, long: 77.6, openGPS: false });
  expect(callback.mock.calls).toEqual([[true, 12.9, 77.6]]);
});
