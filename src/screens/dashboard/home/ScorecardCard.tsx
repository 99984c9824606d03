/*
 * Shows the scorecard entry of the dashboard: an icon, a title and a link that calls `onView`. The
 * card decides nothing about where the link leads.
 */
import { View } from 'react-native';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { useDashboardStyles } from '../widgets/useDashboardStyles';

/**
 * Picked once at module level, so the component types stay the same from one render to the next.
 */
const Title = Heading.H4().Bold;
const Link = Body.M().Bold;

/**
 * The link's label adds the card's name, because a screen reader would otherwise announce the
 * short link text alone.
 */
export const ScorecardCard = ({ onView }: { onView: () => void }) => {
  const { theme } = useThemeInComp();
  const styles = useDashboardStyles();
  return (
    <View style={styles.scorecardContainer}>
      <SvgIcon svg={IconRegistry.Scorecard} width={theme.n48} height={theme.n48} />
      <Title style={styles.scorecardTitle} role="heading">
        {AppConstants.SCORE_CARD}
      </Title>
      <DebouncedTouchable aria-label={`View ${AppConstants.SCORE_CARD}`} onPress={onView}>
        <Link style={styles.scorecardLink}>{AppConstants.VIEW_TEXT}</Link>
      </DebouncedTouchable>
    </View>
  );
};
