import type { PickedFile, PickerOptions } from '../../host/FilePicker';
import { buildFilePicker, pickFile } from './filePicker';

/** True and the picked file, or false and an empty list when there is none. */
export type OnPicked = (...result: [success: true, file: PickedFile] | [success: false, file: []]) => void;

const pickOne = async (options: PickerOptions): Promise<PickedFile | undefined> => {
  try {
    buildFilePicker(options);
    const files = await pickFile();
    return files[0];
  } catch {
    return undefined;
  }
};

/** One pick with the host's camera and document picker. */
export const Camera = async (options: PickerOptions, callback?: OnPicked): Promise<void> => {
  const file = await pickOne(options);
  if (file) {
    callback?.(true, file);
  } else {
    callback?.(false, []);
  }
};
