/*
 * Stacks a picture, an optional title, an optional note and the caller's children in one centred
 * column. The children come last, under the words.
 */
import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { IconRegistry } from '../../constants/IconRegistry';
import { Flex1ColumnCenter } from '../../uikit/layout/FlexLayouts';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';
import { Illustration } from '../images/Illustration';

const Picture = styled(Illustration)`
  width: 80%;
  height: 160px;
`;

/**
 * `gap` puts space only between parts that are there, so a missing title or note leaves no hole.
 */
const Fill = styled(Flex1ColumnCenter)`
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S24}px;
`;

const Title = styled(Body.XL().Bold)`
  text-align: center;
`;

const Note = styled(Body.L().Regular)`
  color: ${Color.Text.medium};
  text-align: center;
`;

interface EmptyStateProps {
  url: string;
  /**
   * An empty string counts as missing, just like undefined: no element is rendered for it.
   */
  title?: string;
  text?: string;
  children?: ReactNode;
}

/** A picture and a few words in place of a list. */
export const EmptyState = ({ url, title, text, children }: EmptyStateProps) => (
  <Fill>
    <Picture url={url} drawing={IconRegistry.ShopPlaceHolder} />
    {title ? <Title>{title}</Title> : null}
    {text ? <Note>{text}</Note> : null}
    {children}
  </Fill>
);
