import { useState } from 'react';
import { OneAtATime } from '../../utils/OneAtATime';

/** `OneAtATime` for a part that has no provider: `const [isSending, send] = useOneAtATime()`. */
export const useOneAtATime = (): [isBusy: boolean, run: OneAtATime['run']] => {
  const [isBusy, setBusy] = useState(false);
  const [guard] = useState(() => new OneAtATime(setBusy));
  return [isBusy, guard.run];
};
