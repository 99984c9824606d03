import type { ReactNode } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { Page } from '../../../components/layout/Page';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import type { RootAppBarProps } from '../../../uikit/bars/RootAppBar';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';

interface TitledPageProps extends Pick<RootAppBarProps, 'title' | 'titleComponent' | 'rightComponent'> {
  /** Runs before the screen closes by its arrow or the back key. */
  onLeave?: () => void;
  children?: ReactNode;
}

/** A screen under an app bar whose arrow, like the back key, closes it. */
export const TitledPage = ({ onLeave, children, ...bar }: TitledPageProps) => {
  const life = useScreenLife();
  const leave = () => {
    onLeave?.();
    wayOut(life);
  };
  useOnTopBackHandler(leave);
  return (
    <Page style={{ overflow: 'hidden' }}>
      <RootAppBar {...bar} onBackPress={leave} hideClose />
      {children}
    </Page>
  );
};
