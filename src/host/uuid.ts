import 'react-native-get-random-values';
import { v4 } from 'uuid';

export function uuidV4(): string {
  return v4();
}
