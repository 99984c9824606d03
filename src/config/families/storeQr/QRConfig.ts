import { SingletonWrapper } from '../../../utils/SingletonWrapper';
import { ConfigFamily } from '../../core/ConfigFamily';
import { FamilyConfigProcessor } from '../../sync/FamilyConfigProcessor';
import { QRDefaultConfig } from './QRDefaultConfig';

export const QRConfigKeys = { QRConfigKeys: 'storeQrConfig' };

export class QRConfig extends ConfigFamily {
  static readonly QRConfigName = QRConfigKeys.QRConfigKeys;
  static readonly clazz = new SingletonWrapper(
    () => new QRConfig(QRConfigKeys.QRConfigKeys, QRDefaultConfig.config),
  );
}

export class QRConfigProcessor extends FamilyConfigProcessor {
  constructor() {
    super(QRConfig.clazz.getInstance());
  }
}
