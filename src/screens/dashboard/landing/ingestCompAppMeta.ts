import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { DevConsole } from '../../../errors/AppExceptionLogger';
import { AppConfigModule } from '../../../host/AppConfigModule';

/** Tells the host which other apps to look for on the phone, and how often. */
export const ingestCompAppMeta = async (): Promise<void> => {
  const console = DevConsole.getInstance();
  try {
    const meta = getGeneralConfigValue(GeneralConfigKeys.COMPETITION_APPS_INGESTION_META);
    console.log(['ingestCompMetaData', await AppConfigModule.ingestCompMetaData(meta)]);
  } catch (error) {
    console.log(['ingestCompMetaData error--->', error]);
  }
};
