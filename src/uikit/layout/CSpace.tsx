import { View } from 'react-native';

export interface CSpaceProps {
  /** Vertical gap; it takes the full width of the parent. */
  V?: number;
  /** Horizontal gap. */
  H?: number;
}

export const CSpace = ({ V = 0, H = 0 }: CSpaceProps) => (
  <View style={[{ height: 0, marginTop: V, marginLeft: H }, V > 0 && { width: '100%' }]} />
);
