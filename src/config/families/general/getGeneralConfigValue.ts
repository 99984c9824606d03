import { AppContext } from '../../../context/AppContext';
import { isRecord } from '../../../utils/object';
import { AppDefaultConfig } from './AppDefaultConfig';
import type { GeneralConfigKey } from './GeneralConfigKeys';

/** A general setting as it stands now: the remote value merged over the built-in one, so of any type. */
export const getGeneralConfigValue = (key: GeneralConfigKey): unknown => {
  const { generalConfig } = AppContext.getInstance().getAppConfig();
  // A remote null or text in place of the section would otherwise break every reader on every start.
  return isRecord(generalConfig) ? generalConfig[key] : AppDefaultConfig.config.generalConfig[key];
};
