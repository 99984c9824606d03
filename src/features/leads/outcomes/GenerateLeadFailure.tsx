/*
 * Shows why a lead was not created, and offers a button that leads on to the store's details. The
 * error code and message come from the route's params and are of unknown type, so they are
 * compared or read as text before they are shown.
 */
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { FullScreenMessageView } from '../../../screens/common/shared/FullScreenMessageView';
import { readText } from '../../../utils/read';
import { LeadManagementConstants, leadMarker } from '../LeadManagementConstants';

const Texts = LeadManagementConstants;

interface GenerateLeadFailureProps {
  errorCode?: unknown;
  message?: unknown;
}

/** Lies over the form, which the back key shows again as it was filled in. */
export const GenerateLeadFailure = (props: GenerateLeadFailureProps) => {
  const life = useScreenLife();
  // This one code has fixed texts and ignores the message. With any other, such as ODD with the
  // message Not today, the message itself is shown, or the general text when there is none.
  const isTaken = props.errorCode === Texts.ASSIGNED_TASK_ALREADY_PRESENT;
  const onNavigateStoreDetails = () =>
    wayOut(life, ROUTERS.StoreDetail, {
      flow: [ROUTERS.GenerateLeadFromStore],
      meta: leadMarker('onNavigateStoreDetails'),
    });
  return (
    <FullScreenMessageView
      messageType={AppConstants.MSG_TYPE.ERROR}
      successText={
        isTaken
          ? Texts.EXISTING_TASK_ASSIGNED_TO_ANOTHER_USER
          : readText(props, 'message', AppConstants.SOMETHING_WENT_WRONG)
      }
      successSubText={isTaken ? Texts.LEAD_NOT_CREATED_ASSIGNED_TO_ANOTHER_USER : undefined}
      autoRedirect={false}
      redirectButtonText={Texts.PROCEED}
      redirectButtonHandler={onNavigateStoreDetails}
    />
  );
};
