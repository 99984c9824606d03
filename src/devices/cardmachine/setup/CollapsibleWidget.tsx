/*
 * Draws a bordered card whose title row can be pressed and whose content shows or hides below it.
 * The card keeps no state of its own: a press only calls onExpand, while the arrow, the aria state
 * and the content's display all follow isExpanded.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { H16PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';

const Card = styled.View`
  border-width: 1px;
  border-radius: 12px;
  border-color: ${Color.Separator.medium};
`;

const Header = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 16px;
`;

interface CollapsibleWidgetProps {
  title: string;
  isExpanded: boolean;
  /**
   * Called on a press in either state, so the parent decides whether pressing an open card closes
   * it.
   */
  onExpand: () => void;
  children: ReactNode;
}

/** A closed card only hides its content, which so keeps what was typed into it. */
export const CollapsibleWidget = ({ title, isExpanded, onExpand, children }: CollapsibleWidgetProps) => (
  <Card>
    <Header aria-expanded={isExpanded} onPress={onExpand}>
      <H16PrimaryBoldText>{title}</H16PrimaryBoldText>
      <SvgIcon
        svg={isExpanded ? IconRegistry.ArrowUp : IconRegistry.ArrowDown}
        fill={useThemeInComp().theme.color.text.dark}
      />
    </Header>
    <View style={{ display: isExpanded ? 'flex' : 'none' }}>{children}</View>
  </Card>
);
