/*
 * Adds the language list and chat token requests to the speaker flows' common calls, then offers
 * the same set once more with one call renamed.
 */
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService } from '../../../net/NetworkApiService';
import { devicePath } from '../../shared/deviceRequests';
import { SbNetworkhelper } from '../core/SbNetworkhelper';
import { DEVICE_TYPE } from '../shared/constants/SbFlowConstants';

export const SbServiceNetworkHelper = {
  ...SbNetworkhelper,
  fetchSupportedLanguages: (deviceId: string) =>
    NetworkApiService.get(devicePath('v1', DEVICE_TYPE.dazezadi) + apiPath`/id/${deviceId}/languages/fetch`),
  getChatBotToken: () => NetworkApiService.get('apis/drom/v1/agent/generateBotToken'),
};

/**
 * Takes initWorkflow out of the rest, so the data source has it as initLangChangeWorkflow alone.
 */
const { initWorkflow, ...sameNames } = SbServiceNetworkHelper;

export const SbServiceDataSource = { ...sameNames, initLangChangeWorkflow: initWorkflow };
