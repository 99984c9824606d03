import styled from 'styled-components/native';
import { CardTitle } from '../../../components/layout/CardTitle';
import { findIcon, IconRegistry } from '../../../constants/IconRegistry';
import { Color } from '../../../uikit/Color';
import { DebouncedTouchable } from '../../../uikit/DebouncedTouchable';
import { Spacing } from '../../../uikit/Spacing';

const Row = styled(DebouncedTouchable)`
  padding: ${Spacing.L}px;
`;

const Separator = styled.View`
  height: 1px;
  width: 100%;
  background-color: ${Color.Separator.lite};
`;

interface DrawerMenuItemProps {
  title: string;
  subTitle: string;
  /** Name of a drawing. */
  iconSource: string;
  onPressItem: () => void;
}

export const DrawerMenuItem = ({ title, subTitle, iconSource, onPressItem }: DrawerMenuItemProps) => (
  <>
    <Row aria-label={title} onPress={onPressItem}>
      <CardTitle
        title={title}
        subTitle={subTitle}
        leftIcon={findIcon(iconSource)}
        actionIcon={IconRegistry.ArrowRight}
        rightIconSize={14}
      />
    </Row>
    <Separator />
  </>
);
