/*
 * Lists a store's QR codes with their enabled receivers, and offers to add or remove them. Codes
 * come from the store and all changes go through one ReceiversProvider, so the list redraws when
 * the provider's actions update the store. Adding needs two things at once: the provider's note of
 * which code was pressed and the store's open flag, which closing the dialog clears.
 */
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { IconRegistry } from '../../../constants/IconRegistry';
import { UserContext } from '../../../context/UserContext';
import { useIsTimerRunning } from '../../../session/useIsTimerRunning';
import { useAppSelector } from '../../../store/storeHooks';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H12GreyText } from '../../../uikit/text/TextVariants';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { readFlag } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { AddQrRow } from '../parts/AddRow';
import { AddNotification } from './AddNotification';
import { enabledReceiversOf, endPointOf, ReceiversProvider } from './ReceiversProvider';

/**
 * Frames one code with its receivers; the line below it separates it from the next code.
 */
const Entry = styled.View`
  padding: ${Spacing.S8}px ${Spacing.S4}px ${Spacing.S8}px ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.medium};
`;

const Row = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S12}px;
  min-height: ${Spacing.S40}px;
`;

/**
 * The indent lines the receivers up under the code's name: 24 for the icon plus the row's gap.
 */
const Receivers = styled.View`
  padding-left: 36px;
`;

const Code = styled(Body.L().Bold)`
  flex: 1;
`;

const EndPoint = styled(Body.M().Regular)`
  flex: 1;
`;

interface QRCodeDetailsProps {
  merchantId: string;
  storeId: string;
  addNewQR: () => void;
  /** No nudge offers to add a code, so the list does. */
  killSwitchEnabled: boolean;
}

/** The store's codes, each with those who are told of its payments. */
export const QRCodeDetails = ({ merchantId, storeId, addNewQR, killSwitchEnabled }: QRCodeDetailsProps) => {
  const { icon } = useThemeInComp().theme.color;
  // The factory receives the screen's life, which the provider uses to tell whether the screen is
  // still open when an answer arrives.
  const provider = useDataProvider((life) => new ReceiversProvider(life, { merchantId, storeId }));
  const { addingTo, loading } = useObservable(provider.state);
  const codes = useAppSelector((state) => state.currentMerchantQRDetails.qrCode);
  const isDialogOpen = useAppSelector((state) => state.modal.openAddNotification);
  // Either a running timer or the user's bypass flag shows the bins. The hook has to stay on the
  // left of the "or": on the right it would be skipped whenever the flag is set, which breaks
  // React's rule on hook order.
  const mayRemove =
    useIsTimerRunning() || readFlag(UserContext.getInstance().getUserInfo(), 'passcodeBypassAllowed');

  // A code's name serves as its React key and as the handle passed to the provider, so this list
  // relies on names being unique within a store. Receivers are keyed by position among the enabled
  // ones, because they need not have an id. The dialog's list is looked up again by name on each
  // render, so it reflects a reload; if the code has gone, the lookup yields an empty list and not
  // a failure.
  return (
    <>
      {codes.map((entry) => (
        <Entry key={entry.name}>
          <Row>
            <SvgIcon svg={IconRegistry.ManageQrCodes} width={24} height={24} />
            <Code>{entry.name}</Code>
            <IconButton
              label={`Add a receiver to ${entry.name}`}
              svg={IconRegistry.Add}
              color={icon.secondary}
              onPress={() => provider.openAddDialog(entry.name)}
            />
          </Row>
          <Receivers>
            <H12GreyText>Notification sent to</H12GreyText>
            {[...enabledReceiversOf(entry).entries()].map(([place, receiver]) => (
              <Row key={place}>
                <EndPoint>{endPointOf(receiver)}</EndPoint>
                {mayRemove ? (
                  <IconButton
                    label={`Remove ${endPointOf(receiver)}`}
                    svg={IconRegistry.Bin}
                    size={20}
                    color={icon.medium}
                    onPress={() => provider.removeReceiver(entry.name, receiver)}
                  />
                ) : null}
              </Row>
            ))}
          </Receivers>
        </Entry>
      ))}
      {killSwitchEnabled ? <AddQrRow hasCodes={codes.length > 0} onPress={addNewQR} /> : null}
      {isDialogOpen && addingTo ? (
        <AddNotification
          loading={loading}
          notificationList={enabledReceiversOf(codes.find(({ name }) => name === addingTo))}
          updateNotification={provider.updateNotification}
        />
      ) : null}
    </>
  );
};
