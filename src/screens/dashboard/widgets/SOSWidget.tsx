import { View } from 'react-native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { KefImage } from '../../../components/images/KefImage';
import { CommonStrings } from '../../../components/layout/CommonStrings';
import { AppConstants } from '../../../constants/AppConstants';
import { Body } from '../../../uikit/Body';
import { DebouncedTouchable } from '../../../uikit/DebouncedTouchable';
import { Heading } from '../../../uikit/Heading';
import { SosWidgetProviderImpl } from './SosWidgetProviderImpl';
import { useDashboardStyles } from './useDashboardStyles';

const Picture = KefImage``;
const Title = Heading.H4().Bold;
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
