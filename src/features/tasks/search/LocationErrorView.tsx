import { ButtonTypes } from '../../../uikit/buttons/Button';
import { ErrorComponent } from '../../../uikit/status/ErrorComponent';
import { ERROR_IMAGE_URL } from '../shared/TaskConstants';

/** Stands in place of a tab that has no position to search around, or cannot tell what to list. */
export const LocationErrorView = ({ errorMsg, onRetry }: { errorMsg: string; onRetry: () => void }) => (
  <ErrorComponent
    errorImage={{ image: ERROR_IMAGE_URL.ERROR_IMAGE_URL, width: 240, height: 140 }}
    errorText="Error Occurred"
    extraMsg={errorMsg}
    buttonText="Retry"
    buttonType={ButtonTypes.primary}
    onRetry={onRetry}
  />
);
