import { NetworkApiService } from '../../../net/NetworkApiService';

export const QrNetworkHelper = {
  /** Which kinds of QR code a store should still get, and how many of each. */
  getQrStat: ({ merchantId, storeId }: { merchantId: string; storeId: string }) =>
    NetworkApiService.get('apis/vesko/v1/qr/nudges', { merchantId, storeId }),
};

export const QrDataSource = QrNetworkHelper;
