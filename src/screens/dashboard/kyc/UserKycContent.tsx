/*
 * Draws the KYC body that the container places in a sheet or on a page: picture, title, notes and
 * the starting button. It keeps no state, so the caller decides on loading and closing through the
 * props. With isCancellableView a close button appears; without it, an agent with the permission
 * gets the NOC form instead.
 */
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { Button } from '../../../uikit/buttons/FullWidthButton';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { NumberedNotes } from '../courses/NumberedNotes';
import { Noc } from '../noc/Noc';
import { UserKycTexts } from './UserKycTexts';
import { CloseButton, Content, NocBox, Title } from './userKycStyles';

const { TITLE_TEXT, INFO_TEXT1, INFO_TEXT2, INFO_TEXT3 } = UserKycTexts.KYC_INFO_TEXTS;

interface UserKycContentProps {
  isCancellableView: boolean;
  /**
   * Reaches the starting button only; the close button still works while a request runs.
   */
  isLoading: boolean;
  onClose: () => void;
  onStart: () => void;
}

export const UserKycContent = ({ isCancellableView, isLoading, onClose, onStart }: UserKycContentProps) => {
  const { theme } = useThemeInComp();
  // In the NOC condition, a cancellable view stops at the first operand, so the permission is not
  // even looked up.
  return (
    <>
      <Content>
        {isCancellableView ? (
          <CloseButton aria-label="Close" onPress={onClose}>
            <SvgIcon svg={IconRegistry.Close} width={20} height={20} fill={theme.color.text.dark} />
          </CloseButton>
        ) : null}
        <SvgIcon svg={IconRegistry.UserKycInitIcon} width={220} height={121} />
        <Title role="heading">{TITLE_TEXT}</Title>
        <NumberedNotes title={INFO_TEXT1} notes={[INFO_TEXT2, INFO_TEXT3]} />
        {!isCancellableView && checkUserPermission(AppConstants.USER_PERMISSIONS.NOC) ? (
          <NocBox>
            <Noc />
          </NocBox>
        ) : null}
      </Content>
      <Button submit={onStart} loading={isLoading}>
        {UserKycTexts.BUTTON_TEXT}
      </Button>
    </>
  );
};
