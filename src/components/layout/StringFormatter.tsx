import { type StyleProp, Text, type TextStyle } from 'react-native';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';

export interface StringFormatterProps {
  /** "<b>" begins a bold part and also ends it. */
  text?: string;
  style?: StyleProp<TextStyle>;
}

export const StringFormatter = ({ text = '', style }: StringFormatterProps) => {
  const { bold, regular } = useThemeInComp().theme.fontWeight;
  return (
    <Text style={style}>
      {text.split('<b>').map((piece, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a piece is its place
        <Text key={place} style={{ fontWeight: place % 2 === 0 ? regular : bold }}>
          {piece}
        </Text>
      ))}
    </Text>
  );
};
