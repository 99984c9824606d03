/*
 * Keeps the list of supported banks up to date with small requests. The newest change time among
 * the held banks is sent along, the answer is added behind them, and the joined list goes both to
 * the device's storage and to the store.
 */
import { saveData } from '../../../config/core/KeyValueStore';
import { NetworkApiService } from '../../../net/NetworkApiService';
import { framedRequest, type RequestAction, reportOnly, unlessHandled } from '../../../session/framedRequest';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import { readList, readNumber } from '../../../utils/read';
import { FOS_APP } from '../shared/actions/servicePaths';

/**
 * Saving happens while the action is created and is not awaited, so the store does not wait for
 * the storage.
 */
export const updateBankList = (bankList: unknown[]) => {
  void saveData('supportedBanks', bankList);
  return { type: ACTION_TYPE.UPDATE_BANK_LIST, bankList };
};

export const updateSearchBankList = (name: string) => ({ type: ACTION_TYPE.UPDATE_SEARCH_BANK_LIST, name });

/** The time of the newest change among the banks; 0 for none. */
export const findMax = (banks: readonly unknown[]): number =>
  banks.reduce<number>((newest, bank) => Math.max(newest, readNumber(bank, 'updatedAt')), 0);

/** Asks for the banks that have changed since the newest one held, and appends them. */
export const getBankList =
  (heldBanks: readonly unknown[] = []): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        name: 'getBankList',
        // With banks changed at 5, 12 and 9, since is 12. With none held it is 0.
        send: () => NetworkApiService.get(`${FOS_APP}/banks`, { since: findMax(heldBanks) }),
        // An answer without banks takes the refusal path, which puts the held ones back unchanged.
        isSuccess: (body) => readList(body, 'data').length > 0,
        onSuccess: (_data, result) =>
          dispatch(updateBankList([...heldBanks, ...readList(result.data, 'data')])),
        onRefusal: unlessHandled(() => dispatch(updateBankList([...heldBanks]))),
        onException: reportOnly,
      }),
    );
