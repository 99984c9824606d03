/*
 * Draws the dashboard's SOS card and, on a press of its button, has the agent confirm before the
 * SOS screen opens. The press goes from the component to the provider and on to `askForSos`, which
 * calls the navigation back after a yes.
 */
import { View } from 'react-native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { CommonStrings } from '../../../components/layout/CommonStrings';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { KefImage } from '../../../uikit/images/KefImage';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { askForSos } from './askForSos';
import { useDashboardStyles } from './useDashboardStyles';

export class SosWidgetProviderImpl {
  onSOSClicked(): void {
    // The navigation is handed over as a function; calling `navigate` right here would open the
    // screen before the agent has answered.
    askForSos(() => TrackedNavigationHelper.navigate(ROUTERS.Sos));
  }
}

const Picture = KefImage``;
const Title = Heading.H4().Bold;
/**
 * A set of weights, not a component. The dotted form in JSX lets its lower-case name work, where a
 * plain lower-case tag would be taken for a native element.
 */
const smallText = Body.S();

export const SOSWidget = () => {
  const styles = useDashboardStyles();
  const provider = useDataProvider(() => new SosWidgetProviderImpl());
  return (
    <View style={styles.sosContainer}>
      <Picture source={{ uri: AppConstants.SOS_IMAGE }} style={styles.sosImage} />
      <View style={styles.sosTexts}>
        <Title role="heading">{CommonStrings.SOS}</Title>
        <smallText.Regular style={styles.sosSubtitle}>{`${CommonStrings.SOS} `}</smallText.Regular>
      </View>
      <DebouncedTouchable style={styles.sosButton} onPress={() => provider.onSOSClicked()}>
        <smallText.Bold style={styles.sosButtonText}>{CommonStrings.NeedHelp}</smallText.Bold>
      </DebouncedTouchable>
    </View>
  );
};
