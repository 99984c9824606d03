import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';

export interface StringFormatterProps {
  /** "<b>" begins a bold part and also ends it. */
  text?: string;
  style?: StyleProp<TextStyle>;
  numberOfLines?: number;
}

export const StringFormatter = ({ text = '', style, numberOfLines }: StringFormatterProps) => {
  const { bold, regular } = useThemeInComp().theme.fontWeight;
  return (
    <Text style={style} numberOfLines={numberOfLines}>
      {text.split('<b>').map((piece, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
        <Text key={place} style={{ fontWeight: place % 2 === 0 ? regular : bold }}>
          {piece}
        </Text>
      ))}
    </Text>
  );
};
