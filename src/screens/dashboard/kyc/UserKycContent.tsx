import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { Button } from '../../../uikit/FullWidthButton';
import { SvgIcon } from '../../../uikit/SvgIcon';
import { useThemeInComp } from '../../../uikit/useThemeInComp';
import { Noc } from '../noc/Noc';
import { UserKycTexts } from './UserKycTexts';
import {
  CloseButton,
  Content,
  NocBox,
  NoteNumber,
  NoteNumberCircle,
  NoteRow,
  Notes,
  NotesTitle,
  NoteText,
  Title,
} from './userKycStyles';

const { TITLE_TEXT, INFO_TEXT1, INFO_TEXT2, INFO_TEXT3, COUNT_TEXT1, COUNT_TEXT2 } =
  UserKycTexts.KYC_INFO_TEXTS;

const Note = ({ number, text }: { number: string; text: string }) => (
  <NoteRow>
    <NoteNumberCircle>
      <NoteNumber>{number}</NoteNumber>
    </NoteNumberCircle>
    <NoteText>{text}</NoteText>
  </NoteRow>
);

interface UserKycContentProps {
  isCancellableView: boolean;
  isLoading: boolean;
  onClose: () => void;
  onStart: () => void;
}

export const UserKycContent = ({ isCancellableView, isLoading, onClose, onStart }: UserKycContentProps) => {
  const { theme } = useThemeInComp();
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
        <Notes>
          <NotesTitle>{INFO_TEXT1}</NotesTitle>
          <Note number={COUNT_TEXT1} text={INFO_TEXT2} />
          <Note number={COUNT_TEXT2} text={INFO_TEXT3} />
        </Notes>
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
