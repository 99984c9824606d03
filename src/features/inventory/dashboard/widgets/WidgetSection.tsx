import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { FlexRow } from '../../../../uikit/layout/FlexLayouts';
import { Heading } from '../../../../uikit/text/textStyles';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { Padded } from '../../common/pageSpacing';

const Section = styled(Padded)<{ $noBorder: boolean }>`
  gap: ${Spacing.S16}px;
  border-top-width: ${({ $noBorder }) => ($noBorder ? 0 : 1)}px;
  border-top-color: ${Color.Separator.lite};
`;

const Title = Heading.H5().Bold;

/** The large number on a widget's card. */
export const WidgetFigure = Heading.H3().Bold;

export const WidgetCardRow = styled(FlexRow)`
  gap: ${Spacing.S16}px;
`;

interface WidgetSectionProps {
  heading: string;
  noBorder?: boolean;
  children: ReactNode;
}

export const WidgetSection = ({ heading, noBorder = false, children }: WidgetSectionProps) => (
  <Section $noBorder={noBorder}>
    <Title role="heading">{heading}</Title>
    {children}
  </Section>
);
