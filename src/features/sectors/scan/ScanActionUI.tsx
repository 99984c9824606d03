/*
 * Draws the sheet that follows a scan. `qrType` picks the content: an internal code brings the
 * error view; a competition code brings its details, the available tasks and actions that depend
 * on whether the shop is tagged; other types draw nothing. The sheet keeps no state: scan result
 * and callbacks come in as props and are passed on to the parts. Closing is left to the owner
 * through `onClose`, so an action that should end the sheet has to call it.
 */
import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { Illustration } from '../../../components/images/Illustration';
import { ScreenModal } from '../../../components/modals/ScreenModal';
import { SheetBackdrop } from '../../../components/sheets/SheetBackdrop';
import { SheetHeader } from '../../../components/sheets/SheetHeader';
import { SheetPanel } from '../../../components/sheets/SheetPanel';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { Constants } from '../../../device/scan/Constants';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { isUnanswered } from '../../../net/resultHandlers';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { H14GreyText, H20PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import type { UnknownRecord } from '../../../utils/object';
import { ownEntry } from '../../../utils/object';
import { readNumber, readText } from '../../../utils/read';
import { ScanActionTexts } from './ScanActionTexts';
import type { ScanSheetState } from './ScanDispatcher';
import { isTaggedShop } from './ScanDispatcher';
import { RenderAvailableTasksRow, RenderVPAInfoRow, ScanActionRow } from './scanSheetRows';

/**
 * `isVisible` is left out because the sheet is open whenever this component is rendered; the owner
 * shows or hides it by rendering it or not.
 */
export interface ScanActionUIProps extends Omit<ScanSheetState, 'isVisible'> {
  onClose: () => void;
  relaunchScanner: (types: string[]) => void;
  initMerchantOnboarding: () => void;
  openCompetitionSurvey: () => void;
}

const Centred = styled.View`
  align-items: center;
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S24}px 0;
`;

const Picture = styled(Illustration)`
  width: 60%;
  height: 130px;
`;

const Message = styled(H14GreyText)`
  max-width: 60%;
  text-align: center;
`;

/**
 * Kept outside the component, so that the style is the same object at each render.
 */
const SQUARE = { borderRadius: 0 };

/**
 * On Android a modal reports the back key through `onRequestClose`, so back closes the sheet just
 * as DONE does. The content scrolls, since details, tasks and actions together may be taller than
 * the panel.
 */
const Sheet = ({ onClose, children }: { onClose: () => void; children: ReactNode }) => (
  <ScreenModal transparent animationType="fade" onRequestClose={onClose}>
    <SheetBackdrop>
      <SheetPanel>
        <ScrollView>{children}</ScrollView>
      </SheetPanel>
    </SheetBackdrop>
  </ScreenModal>
);

const RounderCornerButton = ({
  text,
  isSolid = false,
  onPress,
}: {
  text: string;
  isSolid?: boolean;
  onPress: () => void;
}) => (
  <Button
    text={text}
    type={isSolid ? ButtonTypes.primary : ButtonTypes.default}
    width="80%"
    height={48}
    onPress={onPress}
  />
);

const { HEADER_CODE_MAP, IMAGE_URL, DONE_BUTTON } = ScanActionTexts;

/** A look-up that got no answer says nothing about the code. */
const headingOf = (scanData: UnknownRecord): string => {
  const { errorMsg, errorData } = scanData;
  // A missing or unlisted code gives undefined and leaves the choice to the fallbacks in the
  // return.
  const code = ownEntry<string>(HEADER_CODE_MAP, readText(errorData, 'code'));
  // Asked only when there is an error message; without one the code is taken to be invalid.
  const hasNoAnswer =
    errorMsg && isUnanswered({ data: errorData, status: readNumber(scanData, 'statusCode') });
  // A listed code wins: DISABLED_QR_CODE gives 'Disabled QR Code' whatever the status. Without a
  // listed code, a request that got no answer gives the general error text, and an answered one
  // gives 'Invalid QR Code'.
  return code ?? (hasNoAnswer ? AppConstants.DEFAULT_ERROR_TEXT : HEADER_CODE_MAP.INVALID_QR_CODE);
};

/**
 * Heading and message are chosen apart: the heading from the error code, the message from
 * `errorMsg`. An empty message falls back to the configured text for an invalid code.
 */
const RenderErrorUI = ({ scanData, onClose }: ScanActionUIProps) => {
  return (
    <Centred>
      <Picture url={IMAGE_URL.QR_EMPTY_STATE} drawing={IconRegistry.QrScan} />
      <H20PrimaryBoldText role="heading">{headingOf(scanData)}</H20PrimaryBoldText>
      <Message>{readText(scanData, 'errorMsg') || getConfigErrorCodeMessage('INVALID_QR_CODE')}</Message>
      <RounderCornerButton text={DONE_BUTTON} isSolid onPress={onClose} />
    </Centred>
  );
};

const TaggedActions = ({ scanData: { storeId, merchantId }, onClose }: ScanActionUIProps) => {
  const openStore = () => {
    // Read before the push; afterwards the top route would be the store's own screen, and back
    // from there would lead to itself.
    const parentScreen = NavigationHelper.getTopRoute();
    // Only the two ids go along, not the whole scan record.
    NavigationHelper.push(ROUTERS.StoreDetail, { parentScreen, merchantInfo: { storeId, merchantId } });
    // The sheet is a modal and does not go away with the push, so it is closed here.
    onClose();
  };
  return (
    <>
      <Centred>
        <RounderCornerButton text={ScanActionTexts.STORE_DETAILS_BUTTON} onPress={openStore} />
      </Centred>
      <Button
        type={ButtonTypes.primary}
        style={SQUARE}
        text={ScanActionTexts.DONE_BUTTON}
        onPress={onClose}
      />
    </>
  );
};

const UntaggedActions = ({
  relaunchScanner,
  initMerchantOnboarding,
  openCompetitionSurvey,
  onClose,
}: ScanActionUIProps) => {
  // Makes a handler that runs the action and then closes the sheet. The action comes first, so it
  // starts while the owner still shows the scan it belongs to.
  const thenClose = (action: () => void) => () => {
    action();
    onClose();
  };
  // The first row does not go through `thenClose`: it asks for another scan, limited to internal
  // codes, and leaves the sheet to `relaunchScanner`. The other two lead away from the sheet and
  // close it.
  return (
    <>
      <ScanActionRow
        icon={IconRegistry.Scan}
        title={ScanActionTexts.TAG_MX_CTA_TITLE}
        subtitle={ScanActionTexts.TAG_MX_CTA_SUBTITLE}
        onPress={() => relaunchScanner([Constants.INTERNAL_QRCODE])}
      />
      <ScanActionRow
        icon={IconRegistry.AddUserIcon}
        title={ScanActionTexts.ONBOARD_MX_CTA_TITLE}
        subtitle={ScanActionTexts.ONBOARD_MX_CTA_SUBTITLE}
        onPress={thenClose(initMerchantOnboarding)}
      />
      <ScanActionRow
        icon={IconRegistry.FailedOutlined}
        title={ScanActionTexts.SURVEY_CTA_TITLE}
        onPress={thenClose(openCompetitionSurvey)}
      />
    </>
  );
};

/** What can be done with another provider's code, or why one of our own leads to no store. */
export const ScanActionUI = (props: ScanActionUIProps) => {
  const { qrType, scanData, availableTasks, onClose } = props;
  // This branch does not look at whether the scan failed: an internal code gets the error view
  // here in any case, so the owner must show the sheet for one only when it led nowhere.
  if (qrType === Constants.INTERNAL_QRCODE) {
    return (
      <Sheet onClose={onClose}>
        <RenderErrorUI {...props} />
      </Sheet>
    );
  }
  // Past this line only a competition code is left; another type, or none yet, draws no sheet.
  if (qrType !== Constants.COMPETITION_QRCODE) return null;
  // Worked out once for both the info row and the choice of actions, so that the two cannot
  // disagree.
  const isTagged = isTaggedShop(scanData);
  return (
    <Sheet onClose={onClose}>
      <SheetHeader title={ScanActionTexts.NON_ZORVANE_QR} onClose={onClose} />
      <RenderVPAInfoRow isTagged={isTagged} scanData={scanData} />
      <RenderAvailableTasksRow availableTasks={availableTasks} onClose={onClose} />
      {isTagged ? <TaggedActions {...props} /> : <UntaggedActions {...props} />}
    </Sheet>
  );
};
