/*
 * Frames a KYC step with an app bar and gives it a single way back: onBack when passed, otherwise
 * stepBack with this screen's life. The bar's back and close buttons and the device's back key
 * share that function, so they cannot behave differently.
 */
import type { ReactNode } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { Page } from '../../../components/layout/Page';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { stepBack } from './kycFlow';

interface KycPageProps {
  title: string;
  /** Also the back key's; by default one step back. */
  onBack?: () => void;
  hasClose?: boolean;
  children: ReactNode;
}

export const KycPage = ({ title, onBack, hasClose = false, children }: KycPageProps) => {
  const life = useScreenLife();
  const goBack = onBack ?? (() => stepBack(life));
  useOnTopBackHandler(goBack);
  return (
    <Page>
      <RootAppBar title={title} onBackPress={goBack} onClosePress={goBack} hideClose={!hasClose} />
      {children}
    </Page>
  );
};
