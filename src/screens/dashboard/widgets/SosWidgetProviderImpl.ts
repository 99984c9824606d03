/*
 * Opens the SOS screen once the agent has confirmed the question that `askForSos` puts.
 */
import { ROUTERS } from '../../../constants/ROUTERS';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { askForSos } from './askForSos';

export class SosWidgetProviderImpl {
  onSOSClicked(): void {
    askForSos(() => TrackedNavigationHelper.navigate(ROUTERS.Sos));
  }
}
