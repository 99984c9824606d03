/*
 * Places the store QR settings under the key storeQrConfig, which differs from the class name, and
 * joins them to QRDefaultConfig and a processor class from processorOf.
 */
import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { processorOf } from '../../sync/FamilyConfigProcessor';
import { QRDefaultConfig } from './QRDefaultConfig';

export const QRConfigKeys = { QRConfigKeys: 'storeQrConfig' };

export class QRConfig extends ConfigFamily {
  static readonly QRConfigName = QRConfigKeys.QRConfigKeys;
  static readonly clazz = new SingletonWrapper(
    () => new QRConfig(QRConfigKeys.QRConfigKeys, QRDefaultConfig.config),
  );
}

export const QRConfigProcessor = processorOf(QRConfig);
