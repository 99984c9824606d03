import styled from 'styled-components/native';
import { CardTitle } from '../../../../components/layout/CardTitle';
import { Button, ButtonTypes } from '../../../../uikit/buttons/Button';
import { Flex1, FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { Color } from '../../../../uikit/tokens/Color';
import { ScaledSizes } from '../../../../uikit/tokens/ScaledSizes';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { RightArrow } from '../../RightArrow';

const Row = styled(FlexRowAlignCenter)<{ $hasBorder: boolean }>`
  gap: ${Spacing.S8}px;
  margin-top: ${Spacing.S8}px;
  padding: ${Spacing.S16}px;
  border-bottom-width: ${({ $hasBorder }) => ($hasBorder ? 1 : 0)}px;
  border-bottom-color: ${Color.Separator.lite};
  background-color: ${Color.Background.lite};
`;

interface StoreDetailsCTARowProps {
  title: string;
  subTitle?: string;
  /** The text is a link beside the title, not a button. */
  showCardTitleBtn?: boolean;
  /** Without it the row ends in an arrow, and whoever draws it makes it pressable. */
  buttonText?: string;
  buttonDisabled?: boolean;
  loading?: boolean;
  onPress?: () => void;
  bottomBorder?: boolean;
}

export const StoreDetailsCTARow = ({
  title,
  subTitle,
  showCardTitleBtn = false,
  buttonText,
  buttonDisabled,
  loading,
  onPress,
  bottomBorder = false,
}: StoreDetailsCTARowProps) => (
  <Row $hasBorder={bottomBorder}>
    <Flex1>
      <CardTitle
        title={title}
        subTitle={subTitle}
        {...(showCardTitleBtn && { actionText: buttonText, onClickAction: onPress })}
      />
    </Flex1>
    {buttonText && !showCardTitleBtn ? (
      <Button
        type={ButtonTypes.primary}
        height={ScaledSizes.n32}
        text={buttonText}
        disabled={buttonDisabled}
        loading={loading}
        onPress={onPress}
      />
    ) : null}
    {buttonText ? null : <RightArrow />}
  </Row>
);
