/*
 * Draws one drawer row, with a separator line under it, and hands a press to its caller. The icon
 * arrives as a name and is looked up in the icon registry, so the menu settings can choose it as
 * plain text.
 */
import styled from 'styled-components/native';
import { CardTitle } from '../../../components/layout/CardTitle';
import { findIcon, IconRegistry } from '../../../constants/IconRegistry';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';

const Row = styled(DebouncedTouchable)`
  padding: ${Spacing.L}px;
`;

const Separator = styled.View`
  height: 1px;
  width: 100%;
  background-color: ${Color.Separator.lite};
`;

interface DrawerMenuItemProps {
  /**
   * Doubles as the row's accessible label.
   */
  title: string;
  subTitle: string;
  /** Name of a drawing. */
  iconSource: string;
  onPressItem: () => void;
}

/**
 * The separator stands beside the touchable rather than in it, so pressing the line does not open
 * the row.
 */
export const DrawerMenuItem = ({ title, subTitle, iconSource, onPressItem }: DrawerMenuItemProps) => {
  const { theme } = useThemeInComp();
  return (
    <>
      <Row aria-label={title} onPress={onPressItem}>
        <CardTitle
          title={title}
          numberOfLines={2}
          subTitle={subTitle}
          leftIcon={findIcon(iconSource)}
          // Some drawings are white by nature.
          leftIconColor={theme.color.icon.medium}
          actionIcon={IconRegistry.ArrowRight}
          rightIconSize={14}
        />
      </Row>
      <Separator />
    </>
  );
};
