/*
 * Puts either the screen's content or an error view into a page, and adds the app bar if the host
 * has given props for one. The texts and the picture of the error view come from the host's work
 * flow config.
 */
import type { ReactNode } from 'react';
import { Page } from '../../components/layout/Page';
import { ButtonTypes } from '../../uikit/buttons/Button';
import { ErrorComponent } from '../../uikit/status/ErrorComponent';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { AttachAppBar } from '../shared/kit/AttachAppBar';
import { translate } from '../shared/texts/translate';
import type { AddressHostRecords } from './shared/addressHost';

export interface AddressFrameProps {
  scene: AddressHostRecords;
  /** The error view then takes the content's place. */
  hasFailed: boolean;
  /**
   * Can be reached just through the button of the error view.
   */
  onRetry: () => void;
  children: ReactNode;
}

const PICTURE_SIZE = 56;

/** The frame of both screens: the host's app bar around the content or the error view. */
export const AddressScene = ({
  scene: { appBarProps, workFlowData },
  hasFailed,
  onRetry,
  children,
}: AddressFrameProps) => {
  const { theme } = useThemeInComp();
  const { errorTitle, errorMessage, errorImage } = workFlowData.config;
  // Without an `errorTitle` there is no error view: a failed screen is then an empty page without
  // a retry button.
  const failure = errorTitle ? (
    <ErrorComponent
      errorImage={errorImage ? { image: errorImage, width: PICTURE_SIZE, height: PICTURE_SIZE } : null}
      errorText={errorTitle}
      extraMsg={errorMessage}
      buttonText={translate('addressCollection.retry')}
      buttonType={ButtonTypes.primary}
      buttonWidth={theme.n100}
      buttonHeight={theme.n48}
      onRetry={onRetry}
    />
  ) : null;
  // On a failure the children are left out of the tree, not hidden, so they unmount and lose their
  // local state.
  const content = <Page>{hasFailed ? failure : children}</Page>;
  if (!appBarProps) return content;
  return <AttachAppBar {...appBarProps}>{content}</AttachAppBar>;
};
