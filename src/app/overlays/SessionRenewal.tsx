import { useEffect, useState } from 'react';
import { ROUTERS } from '../../constants/ROUTERS';
import { currentMerchantPhone } from '../../features/merchantPasscode/shared/currentMerchantPhone';
import { StoreImageBaseController } from '../../features/storeImages/shared/StoreImageBaseController';
import { isBehindPasscode } from '../../navigation/routeTable';
import { useScreenLife } from '../../navigation/useScreenLife';
import { onSessionRefusal } from '../../net/sessionRefusals';
import { TimerDataProvider } from '../../session/TimerDataProvider';
import { AppStore } from '../../store/AppStore';
import { useAppSelector } from '../../store/storeHooks';
import { SessionExpired } from './SessionExpired';

/** A device flow opens them too, for a store whose merchant is not the current one. */
const PHOTO_ROUTES: readonly string[] = [ROUTERS.ImageUploadCategories, ROUTERS.ImageUploadCategoryTypes];

/** A merchant who is still to be created has no session to renew: the address form asks for the first passcode. */
const canRenew = (route: string): boolean => {
  const state = AppStore.getState();
  const { merchantId } = state.currentMerchantDetails;
  if (!merchantId || !currentMerchantPhone(state)) return false;
  return (
    !PHOTO_ROUTES.includes(route) ||
    new StoreImageBaseController().getStoreDetails().merchantId === merchantId
  );
};

const Offer = ({ route }: { route: string }) => {
  const life = useScreenLife();
  const [isOffered, setOffered] = useState(false);
  const hasExpired = useAppSelector(({ modal }) => modal.openSessionExpired);

  useEffect(() => {
    const offer = () => {
      if (!canRenew(route)) return;
      new TimerDataProvider().clearTimer();
      setOffered(true);
    };
    return onSessionRefusal(life.key, () => life.whenOnTop(offer));
  }, [life, route]);

  // The countdown's own end has brought the same dialog.
  if (isOffered && hasExpired) setOffered(false);
  const close = () => setOffered(false);
  return isOffered ? <SessionExpired closeSession={close} onRenewed={close} /> : null;
};

/**
 * Stands beside every screen. A session can end without its countdown, as by a look at another merchant. When the
 * server then refuses a request, a new passcode is offered on the spot: going back for one would lose what was typed.
 */
export const SessionRenewal = ({ route }: { route: string }) =>
  isBehindPasscode(route) ? <Offer route={route} /> : null;
