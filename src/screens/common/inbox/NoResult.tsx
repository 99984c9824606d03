import type { ComponentType } from 'react';
import styled from 'styled-components/native';
import { TestPropsInjector } from '../../../components/TestPropsInjector';
import { windowSize } from '../../../host/platform';
import { KefImage } from '../../../uikit/images/KefImage';
import { Flex1ColumnCenter } from '../../../uikit/layout/FlexLayouts';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';

const Picture = KefImage``;

const BackgroundPicture = KefImage`
  width: 75%;
  aspect-ratio: 2.15;
`;

const Message = styled(Heading.H4().Bold)<{ $size: number | undefined; $margin: string }>`
  margin: ${({ $margin }) => $margin};
  margin-bottom: 10px;
  text-align: center;
  ${({ $size }) => ($size ? `font-size: ${$size}px;` : '')}
`;

const ExtraMessage = styled(Body.L().Regular)<{ $isTransaction: boolean }>`
  text-align: center;
  color: ${({ theme, $isTransaction }) =>
    $isTransaction ? theme.color.text.medium : theme.color.text.secondary};
  ${({ theme, $isTransaction }) => ($isTransaction ? `font-size: ${theme.n12}px;` : '')}
`;

export interface NoResultProps {
  msg?: string;
  extraMsg?: string;
  /** "transaction" makes the second text smaller and grey. */
  source?: string;
  imageUrl?: string;
  imageWidth?: number;
  imageHeight?: number;
  textSize?: number;
  /** As a style template takes it: "20px". */
  textMargin?: string;
  Button?: ComponentType;
  backgroundImageUrl?: string;
  backgroundImageMarginTop?: number;
}

/** What a list without items shows. */
export const NoResult = ({
  msg,
  extraMsg,
  source = '',
  imageUrl,
  imageWidth,
  imageHeight,
  textSize,
  textMargin = '20px',
  Button,
  backgroundImageUrl,
  backgroundImageMarginTop,
}: NoResultProps) => {
  const { theme } = useThemeInComp();
  const labels = TestPropsInjector.getInstance('NoResult');
  return (
    <Flex1ColumnCenter {...labels.injectTestProps('Container')}>
      {imageUrl ? (
        <Picture
          source={{ uri: imageUrl }}
          width={imageWidth || windowSize().width - 48}
          height={imageHeight || 200}
        />
      ) : null}
      <Message $size={textSize} $margin={textMargin} {...labels.injectTestProps('MsgText')}>
        {msg}
      </Message>
      {extraMsg ? (
        <ExtraMessage $isTransaction={source === 'transaction'} {...labels.injectTestProps('ExtraMsgText')}>
          {extraMsg}
        </ExtraMessage>
      ) : null}
      {Button ? <Button /> : null}
      {backgroundImageUrl ? (
        <BackgroundPicture
          source={{ uri: backgroundImageUrl }}
          style={{ marginTop: backgroundImageMarginTop ?? theme.n16 }}
          {...labels.injectTestProps('bgImage')}
        />
      ) : null}
    </Flex1ColumnCenter>
  );
};
