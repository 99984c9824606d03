/*
 * Draws a one-band notice with an error icon, a text of up to two lines and, if the caller can try
 * again, a reload button. The inventory widgets use it in place of their cards.
 */
import styled from 'styled-components/native';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { IconButton } from '../../../../uikit/buttons/IconButton';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H12GreyText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { InventoryStrings } from '../../InventoryStrings';

const Band = styled(FlexRowAlignCenter)`
  min-height: ${Spacing.S48}px;
  gap: ${Spacing.S8}px;
  padding-left: ${Spacing.S12}px;
  border-radius: ${Spacing.S4}px;
  background-color: ${Color.Background.mediumTertiary};
`;

/**
 * Takes the width left over by the icon and the button, so long text wraps and the button stays at
 * the end of the band.
 */
const Words = styled(H12GreyText)`
  flex: 1;
`;

interface NoDataInlineErrMsgProps {
  /**
   * Missing or empty text is replaced by the default message, so the band doesn't stand without
   * words.
   */
  errorText?: string;
  /**
   * Its presence alone decides whether the button appears. It is called without arguments, so the
   * press event doesn't reach the caller's function.
   */
  retry?: () => void;
}

export const NoDataInlineErrMsg = ({ errorText, retry }: NoDataInlineErrMsgProps) => {
  const { color } = useThemeInComp().theme;

  return (
    <Band>
      <SvgIcon svg={IconRegistry.CircleError} width={16} height={16} fill={color.text.medium} />
      <Words numberOfLines={2}>{errorText || InventoryStrings.DEFAULT_ERROR_MSG}</Words>
      {retry ? (
        <IconButton
          label="Retry"
          svg={IconRegistry.Reload}
          size={16}
          color={color.main.secondary}
          onPress={() => retry()}
        />
      ) : null}
    </Band>
  );
};
