/*
 * Asks the agent to complete the inventory audit, in a bottom sheet with a picture, two numbered
 * notes and a start button. It decides nothing itself: starting and closing are callbacks, and the
 * caller chooses with `hideCloseBtn` whether the audit can be put off. The words come from
 * `InventoryStrings`. The middle part scrolls between the cross and the button, so both stay in
 * reach when the text is taller than the sheet.
 */
import styled from 'styled-components/native';
import { KefScrollView } from '../../../components/lists/KefScrollView';
import { imageUrl } from '../../../constants/deploymentSettings';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { FullWidthFooterButton } from '../../../uikit/buttons/FullWidthFooterButton';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { ImageComponent } from '../../../uikit/images/KefImage';
import {
  FlexColumnAlignCenter,
  FlexColumnCenter,
  FlexRowAlignCenter,
} from '../../../uikit/layout/FlexLayouts';
import {
  H12AccentBoldText,
  H14GreyText,
  H14PrimaryBoldText,
  H14PrimaryText,
  H20PrimaryBoldText,
} from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { InventorySheet } from '../common/InventorySheet';
import { Padded } from '../common/pageSpacing';
import { InventoryStrings } from '../InventoryStrings';

/**
 * The minimum height keeps the row in place when the cross is hidden, so the picture doesn't move
 * up to the sheet's edge.
 */
const Top = styled.View`
  min-height: ${Spacing.S48}px;
  align-items: flex-end;
  padding: ${Spacing.S4}px ${Spacing.S8}px 0;
`;

const Content = styled.View`
  gap: ${Spacing.S8}px;
  padding: 0 ${Spacing.S16}px ${Spacing.S16}px;
`;

/**
 * Builds on `Padded` for its inner spacing and adds the border and the gap between the notes.
 */
const NoteBox = styled(Padded)`
  gap: ${Spacing.S12}px;
  margin-top: ${Spacing.S8}px;
  border-width: 1px;
  border-radius: ${Spacing.S8}px;
  border-color: ${Color.Separator.medium};
`;

/**
 * Minimum sizes rather than fixed ones let the badge grow with a large font setting instead of
 * cutting off its number.
 */
const Badge = styled(FlexColumnCenter)`
  min-width: ${Spacing.S24}px;
  min-height: ${Spacing.S24}px;
  margin-right: ${Spacing.S12}px;
  border-radius: ${Spacing.S24}px;
  background-color: ${Color.Background.secondaryTint};
`;

/**
 * Takes the width left beside the badge, so a long note wraps there instead of running out of the
 * row.
 */
const NoteWords = styled(H14PrimaryText)`
  flex: 1;
`;

/**
 * `number` is a string because it comes from the same table of texts as the note.
 */
const Note = ({ number, text }: { number: string; text: string }) => (
  <FlexRowAlignCenter>
    <Badge>
      <H12AccentBoldText>{number}</H12AccentBoldText>
    </Badge>
    <NoteWords>{text}</NoteWords>
  </FlexRowAlignCenter>
);

interface CompleteAuditPopUpProps {
  onClickBtn: () => void;
  /**
   * True makes the audit blocking: the cross is gone, and with it the only control that calls
   * `closePopUp`.
   */
  hideCloseBtn: boolean;
  /**
   * Only puts the pop-up away, whereas the back key leaves the whole screen.
   */
  closePopUp: () => void;
}

/** The back key leaves the dashboard beneath, or a pop-up without its cross would hold the agent for good. */
export const CompleteAuditPopUp = ({ onClickBtn, hideCloseBtn, closePopUp }: CompleteAuditPopUpProps) => {
  const life = useScreenLife();
  // Used for the colour of the cross alone; the other colours are tokens in the styled parts.
  const { theme } = useThemeInComp();
  const { TITLE, SUBTEXT, PLEASE_NOTE, ONE, TWO, NOTE_1, NOTE_2 } = InventoryStrings.COMPLETE_AUDIT;

  return (
    <InventorySheet onBackKey={() => wayOut(life)}>
      <Top>
        {hideCloseBtn ? null : (
          <IconButton
            label="Close"
            svg={IconRegistry.Close}
            color={theme.color.text.dark}
            onPress={closePopUp}
          />
        )}
      </Top>
      <KefScrollView>
        <Content>
          <FlexColumnAlignCenter>
            <ImageComponent
              url={imageUrl('/images/zub/inventory/640/360/complete-audit.png')}
              width={320}
              height={180}
            />
          </FlexColumnAlignCenter>
          <H20PrimaryBoldText role="heading">{TITLE}</H20PrimaryBoldText>
          <H14GreyText>{SUBTEXT}</H14GreyText>
          <NoteBox>
            <H14PrimaryBoldText>{PLEASE_NOTE}</H14PrimaryBoldText>
            <Note number={ONE} text={NOTE_1} />
            <Note number={TWO} text={NOTE_2} />
          </NoteBox>
        </Content>
      </KefScrollView>
      <FullWidthFooterButton buttonTitle={InventoryStrings.BOTTON_TEXT.START_NOW} buttonPress={onClickBtn} />
    </InventorySheet>
  );
};
