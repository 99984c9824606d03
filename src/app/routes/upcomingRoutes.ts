import type { ReactNode } from 'react';
import { PlaceholderScreen } from '../../screens/placeholder/PlaceholderScreen';

/** Stands in for a screen that is still to come. */
export const upcomingScreen = () => PlaceholderScreen as (props: object) => ReactNode;
