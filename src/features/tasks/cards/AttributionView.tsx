/*
 * Lays out a task's facts as a wrapping row of icon, label, value and unit, with a dot before each
 * fact but the first, so three facts get two dots. The facts are drawn in the order given, and
 * nothing is stored.
 */
import { Fragment } from 'react';
import { Image } from 'react-native';
import styled from 'styled-components/native';
import type { IconName } from '../../../constants/IconRegistry';
import { findIcon } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { H12GreyText } from '../../../uikit/text/TextVariants';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { ownEntry } from '../../../utils/object';
import type { TaskAttribute } from '../shared/taskRecords';
import { Dot, TightRow, WrappingRow } from './cardStyles';

/**
 * Keyed by the exact displayText, so 'kms' finds the location icon and 'Kms' does not.
 */
const ICONS: Record<string, IconName> = { pts: 'Star', kms: 'Location', date: 'EventLater' };
const ICON_SIZE = { width: 16, height: 16 };

const Label = styled(Body.S().Regular)`
  color: ${Color.Text.disabled};
`;

/**
 * Lets a long value shrink to the room left in its row.
 */
const Value = styled(H12GreyText)`
  flex-shrink: 1;
`;

/**
 * A fact's own icon wins over the table, and unit wins over displayText as the closing text. With
 * displayText 'kms', value 2 and unit 'km', the row shows the location icon and "2 km".
 */
const Attribute = ({ icon, displayText = '', label, value, unit }: TaskAttribute) => (
  <TightRow>
    {icon ? (
      <Image source={{ uri: icon }} style={ICON_SIZE} />
    ) : (
      <SvgIcon svg={findIcon(ownEntry(ICONS, displayText))} {...ICON_SIZE} />
    )}
    {label ? <Label>{`${label} : `}</Label> : null}
    <Value>{value}</Value>
    {unit || displayText ? <H12GreyText>{unit || displayText}</H12GreyText> : null}
  </TightRow>
);

/** A task's facts in one wrapping row. */
export const AttributionView = ({ attributes = [] }: { attributes?: readonly TaskAttribute[] }) => (
  <WrappingRow>
    {attributes.map((attribute, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: facts have no id and never change places
      <Fragment key={index}>
        {index > 0 ? <Dot /> : null}
        <Attribute {...attribute} />
      </Fragment>
    ))}
  </WrappingRow>
);
