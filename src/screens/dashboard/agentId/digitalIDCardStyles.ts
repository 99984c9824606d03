/*
 * Holds the styled parts of the digital ID card, from the role chip down to the conditions. Side
 * padding sits on the single parts and not on the card, so that the validity strip can run from
 * edge to edge.
 */
import styled from 'styled-components/native';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';

/**
 * Fills the height left in the scroll view's growing content, which gives the spacer above the
 * conditions room to push them to the bottom.
 */
export const Card = styled.View`
  flex: 1;
  align-self: stretch;
  align-items: center;
  gap: ${Spacing.S16}px;
  padding-bottom: ${Spacing.S24}px;
`;

export const RoleChip = styled.View`
  margin: 0 ${Spacing.S16}px;
  padding: ${Spacing.S4}px ${Spacing.S16}px;
  border-radius: ${Spacing.S16}px;
  background-color: ${Color.Background.secondaryTint};
`;

export const RoleText = styled(Body.M().Bold)`
  color: ${Color.Text.secondary};
  text-align: center;
`;

export const ProfileDetails = styled(Heading.H2().Bold)`
  padding: 0 ${Spacing.S16}px;
  text-align: center;
`;

export const AdminDetails = styled(Body.M().Regular)`
  padding: 0 ${Spacing.S16}px;
  color: ${Color.Text.medium};
  text-align: center;
`;

/**
 * Stretches against the card's centring; otherwise the background would be only as wide as the
 * text.
 */
export const VadlityView = styled.View`
  align-self: stretch;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  background-color: ${Color.Tag.bgSuccess};
`;

export const ValidityText = styled(Body.M().Bold)`
  color: ${Color.Text.tagGreen};
  text-align: center;
`;

export const Condition = styled.View`
  flex-direction: row;
  gap: ${Spacing.S12}px;
  padding: 0 ${Spacing.S16}px;
`;

/**
 * Sets no height: a row stretches its children by default, so the bar grows as tall as the text
 * beside it.
 */
export const ConditionBar = styled.View`
  width: 2px;
  background-color: ${Color.Tag.alert};
`;

export const ConditionText = styled(Body.S().Regular)`
  flex: 1;
  color: ${Color.Text.medium};
`;

export const ConditionTitle = styled(Body.S().Bold)`
  color: ${Color.Tag.alert};
`;
