import { apiPath } from '../../../net/apiPath';
import { NetworkApiService } from '../../../net/NetworkApiService';
import { devicePath } from '../../shared/deviceRequests';
import { DEVICE_TYPE } from '../shared/constants/SbFlowConstants';
import { SbNetworkhelper } from '../shared/SbNetworkhelper';

export const SbServiceNetworkHelper = {
  ...SbNetworkhelper,
  fetchSupportedLanguages: (deviceId: string) =>
    NetworkApiService.get(devicePath('v1', DEVICE_TYPE.dazezadi) + apiPath`/id/${deviceId}/languages/fetch`),
  getChatBotToken: () => NetworkApiService.get('apis/drom/v1/agent/generateBotToken'),
};

const { initWorkflow, ...sameNames } = SbServiceNetworkHelper;

export const SbServiceDataSource = { ...sameNames, initLangChangeWorkflow: initWorkflow };
