import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import styled from 'styled-components/native';
import { postEvent } from '../../analytics/postEvent';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { copyText } from '../../host/clipboard';
import { showShortToast } from '../../host/toast';
import { currentScene } from '../../navigation/navigationRef';
import { FlexRowAlignCenter } from '../../uikit/layout/FlexLayouts';
import { Body } from '../../uikit/text/textStyles';
import { DebouncedTouchable } from '../../uikit/touchables/OpacityTouchable';
import { CopyIcon, type CopyIconProps } from './CopyIcon';

/** Larger than elsewhere, and more so below, where the thumb comes from. */
const TOUCH_REACH = { top: 32, left: 32, right: 32, bottom: 44 };

const CopyButton = styled(DebouncedTouchable)`
  width: 31px;
  height: 20px;
  align-items: center;
  justify-content: center;
`;

const Value = styled(Body.M().Regular)`
  flex-shrink: 1;
`;

export interface CopyToClipboardProps extends CopyIconProps {
  value: string;
  showCopy?: boolean;
  /** What was copied, for analytics: one of `ECopyToClipboardProperty`, or the name of a record's field. */
  property?: string;
  style?: StyleProp<TextStyle>;
  /** Shown in place of the value's text. */
  renderValue?: ReactNode;
}

/** A value that the agent can take along to another app. */
export const CopyToClipboard = ({
  value,
  showCopy = false,
  property,
  style,
  renderValue,
  icon,
  iconFill,
}: CopyToClipboardProps) => {
  const copy = () => {
    copyText(value);
    postEvent(AnalyticsEvents.CPY_TO_CLIPBOARD, {
      bulk: false,
      eventData: { page: currentScene(), property, value },
    });
    showShortToast('Copied');
  };
  return (
    <FlexRowAlignCenter>
      {renderValue ?? <Value style={style}>{value}</Value>}
      {showCopy ? (
        <CopyButton aria-label={`Copy ${value}`} hitSlop={TOUCH_REACH} onPress={copy}>
          <CopyIcon icon={icon} iconFill={iconFill} />
        </CopyButton>
      ) : null}
    </FlexRowAlignCenter>
  );
};
