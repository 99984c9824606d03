/*
 * Draws one message as a pressable card with a second, smaller button laid over its corner. Both
 * hand the complete row object back to the list, which decides what opening and deleting mean; the
 * row keeps no state and takes its texts, age included, ready-made.
 */
import { memo } from 'react';
import styled from 'styled-components/native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { DefaultImageType } from '../../../uikit/images/DefaultImage';
import { KefImage } from '../../../uikit/images/KefImage';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { getUri } from '../../../uikit/tokens/PixelCalculator';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../uikit/touchables/KefPressable';
import type { InboxRow } from './createList';
import { inboxConstants } from './inboxConstants';

const ICON_SIZE = 40;

const Frame = styled.View`
  margin: 0 ${Spacing.S8}px ${Spacing.S8}px;
`;

const Card = KefPressable`
  flex-direction: row;
  gap: ${Spacing.S12}px;
  min-height: 72px;
  padding: ${Spacing.S12}px;
  border-radius: ${Spacing.S8}px;
  background-color: ${Color.Background.lite};
`;

const Icon = KefImage``;

/**
 * Takes the width left between icon and age, so that long texts wrap instead of pushing the age
 * out of the card.
 */
const Texts = styled.View`
  flex: 1;
  gap: ${Spacing.S4}px;
`;

const Heading = Body.M().Bold;

const Message = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
`;

/**
 * The top padding leaves the card's upper right corner to the `More` button, which lies over it.
 */
const Age = styled(Body.S().Regular)`
  min-width: ${Spacing.S32}px;
  padding-top: ${Spacing.S32}px;
  color: ${Color.Text.medium};
  text-align: right;
`;

/** Beside the card, not in it: a screen reader finds no button inside another one. */
const More = KefPressable`
  position: absolute;
  top: ${Spacing.S4}px;
  right: ${Spacing.S4}px;
  padding: ${Spacing.S8}px;
`;

interface PersistentNotificationRowProps {
  notificationData: InboxRow;
  openPN: (row: InboxRow) => void;
  /**
   * Only a request: the list answers it with a confirmation for this row.
   */
  deletePN: (row: InboxRow) => void;
}

/**
 * Renders again only when the row object or a callback is a different one, so a changed message
 * has to come as a new object; one altered in place would go on showing its old text.
 */
export const PersistentNotificationRow = memo(
  ({ notificationData, openPN, deletePN }: PersistentNotificationRowProps) => {
    const { theme } = useThemeInComp();
    const { imageUri, heading, body, sentAt } = notificationData;
    // A missing or empty `imageUri` gives the default icon; otherwise the address is built for the
    // same 40 by 40 at which the icon is drawn.
    const uri = imageUri ? getUri(imageUri, ICON_SIZE, ICON_SIZE) : inboxConstants.defaultIcon;
    return (
      <Frame>
        <Card onPress={() => openPN(notificationData)}>
          <Icon
            source={{ uri }}
            width={ICON_SIZE}
            height={ICON_SIZE}
            backgroundSrcType={DefaultImageType.ICON}
          />
          <Texts>
            <Heading>{heading}</Heading>
            <Message>{body}</Message>
          </Texts>
          <Age>{sentAt}</Age>
        </Card>
        <More aria-label={`Delete ${heading}`} onPress={() => deletePN(notificationData)}>
          <SvgIcon svg={IconRegistry.MoreVertical} fill={theme.color.icon.medium} width={16} height={16} />
        </More>
      </Frame>
    );
  },
);
// The arrow function inside `memo` has no name of its own for React's tools to show.
PersistentNotificationRow.displayName = 'PersistentNotificationRow';
