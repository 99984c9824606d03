import type { ReactNode } from 'react';
import type { ScreenLife } from '../../navigation/ScreenLife';
import { useScreenLife } from '../../navigation/useScreenLife';
import { NavigationHelper } from '../../routing/NavigationHelper';
import type { RootAppBarProps } from '../../uikit/bars/RootAppBar';
import { RootAppBar } from '../../uikit/bars/RootAppBar';
import { useOnTopBackHandler } from '../hooks/useBackHandler';
import { GreyPage } from './cardStyles';
import { Page } from './Page';

interface TitledPageProps extends Pick<RootAppBarProps, 'title' | 'titleComponent' | 'rightComponent'> {
  /** What arrow, cross and back key do; by default one step back. */
  onBack?: (life: ScreenLife) => void;
  /** Leaves the back key to the screen's own handler, or to those beneath. */
  ignoresBackKey?: boolean;
  hasClose?: boolean;
  /** A grey ground, for a page of cards. */
  hasCards?: boolean;
  /** Cuts off what reaches beyond the page, such as a lowered sheet. */
  isClipped?: boolean;
  children?: ReactNode;
}

/** A screen under an app bar with a back arrow. */
export const TitledPage = ({
  onBack,
  ignoresBackKey = false,
  hasClose = false,
  hasCards = false,
  isClipped = false,
  children,
  ...bar
}: TitledPageProps) => {
  const life = useScreenLife();
  const goBack = () => {
    if (onBack) onBack(life);
    else NavigationHelper.goBack();
  };
  useOnTopBackHandler(ignoresBackKey ? () => false : goBack);
  const Ground = hasCards ? GreyPage : Page;
  return (
    <Ground style={isClipped ? { overflow: 'hidden' } : undefined}>
      <RootAppBar {...bar} onBackPress={goBack} onClosePress={goBack} hideClose={!hasClose} />
      {children}
    </Ground>
  );
};
