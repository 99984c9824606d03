/*
 * Shows the details of a scanned speaker as cards, with rows for language and troubleshooting
 * where the config allows them. The route's params hold the QR type and code, and each load passes
 * them to the provider, whose observed state drives the rendering. There are three occasions for a
 * load: the first opening, a reload after a change, and a refreshReq param. Presses go straight to
 * the provider, which does the requests and the navigation.
 */
import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { useReloadAfterChange } from '../../../../components/hooks/useReloadAfterChange';
import { MaskedLoader } from '../../../../components/layout/MaskedLoader';
import { ModalDropdown } from '../../../../components/pickers/CustomDropDown';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { readFlag, readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { useScreenEvents } from '../../../shared/useScreenEvents';
import { SB_DEVICE_SERVICE } from '../../shared/constants/SbServiceTexts';
import { HeaderFooterWrapper } from '../HeaderFooterWrapper';
import { DazezAdiDetailsDataProvider } from './DazezAdiDetailsDataProvider';
import { DetailCard, SettingRow } from './detailCards';

const TEXTS = SB_DEVICE_SERVICE.DazezAdiDetails;

/**
 * Gap and padding belong to the content container, since styles on a ScrollView itself apply to
 * its outer frame and not to the scrolled content.
 */
const Cards = styled.ScrollView.attrs({ contentContainerStyle: { gap: 12, padding: 12 } })``;

/** What the service knows of a placed speaker. With `refreshReq` it is asked again. */
export const DazezadiDetails = ({ navigation, route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new DazezAdiDetailsDataProvider(life));
  const state = useObservable(provider.state);
  // These are plain getters and not observed. They are still current here, because the provider
  // replaces its device before it updates the state that causes the render.
  const { merchantId, deviceId } = provider;
  useScreenEvents(
    { ...provider.screenFields(ROUTERS.DazezadiDetails), merchantId, dazezadiDeviceId: deviceId },
    { exitsWithNewest: true },
  );

  // Loads are loud unless told otherwise; a quiet one leaves shown details in place when it fails.
  const resolve = (isQuiet = false) =>
    provider.getSoundoxDetails(readText(params, 'selectedQRType'), readText(params, 'qrCodeId'), isQuiet);
  const refreshReq = readFlag(params, 'refreshReq');
  useOnOpen(() => resolve());
  useReloadAfterChange(() => resolve(true));
  // If the screen opens with refreshReq already set, this load and the first one overlap, and the
  // provider uses the newer answer only.
  useOnOpen(() => {
    if (!refreshReq) return;
    void resolve();
    // Set back to false so that a later true is a change again. The false value itself ends at the
    // check above, without another load.
    navigation.setParams({ refreshReq: false });
  }, refreshReq);

  // One loader serves all three kinds of running request. The dropdown needs both the flag and a
  // list that is not empty: if the agent presses the language row while there are no languages,
  // nothing opens, but the flag stays set and the dropdown appears once the list arrives.
  return (
    <HeaderFooterWrapper headerTitle={TEXTS.headerTitle} backHandler={provider.navigateBack}>
      <Cards>
        <DetailCard title={TEXTS.sectionTitles.dazezAdiDetails} rows={state.deviceRows} />
        {state.planRows.length > 0 ? (
          <DetailCard title={TEXTS.sectionTitles.planDetails} rows={state.planRows} />
        ) : null}
        <DetailCard title={TEXTS.sectionTitles.deviceSettings}>
          {provider.canChangeLanguage ? (
            <SettingRow
              icon={IconRegistry.Alphabet}
              label={TEXTS.sectionItemLabels.deviceLanguage}
              value={state.language?.displayText}
              onPress={() => provider.showLanguages(true)}
            />
          ) : null}
          {provider.canTroubleshoot ? (
            <SettingRow
              icon={IconRegistry.MobileChat}
              label={TEXTS.sectionItemLabels.troubleShoot}
              onPress={provider.navigateToTroubleShoot}
            />
          ) : null}
        </DetailCard>
      </Cards>
      {state.isResolving || state.isLoadingLanguages || state.isRequestingOtp ? <MaskedLoader /> : null}
      {state.showLanguageSelect && state.languages.length > 0 ? (
        <ModalDropdown
          isVisible
          dropDownHeader={TEXTS.langSelectionModalTitle}
          submitButtonText={TEXTS.requestOtpText.toUpperCase()}
          items={state.languages}
          selectedValue={state.language?.value}
          handleSubmit={provider.requestOtp}
          onClose={() => provider.showLanguages(false)}
        />
      ) : null}
    </HeaderFooterWrapper>
  );
};
