import { useState } from 'react';
import styled from 'styled-components/native';
import { Color } from '../../../uikit/tokens/Color';
import { AgentIdImages } from '../shared/agentId/AgentIdImages';

interface Measures {
  $width: number;
  $overlap: number;
}

const Frame = styled.View<Measures>`
  align-items: center;
  justify-content: center;
  overflow: hidden;
  width: ${({ $width }) => $width}px;
  height: ${({ $width }) => $width}px;
  margin-top: -${({ $overlap }) => $overlap}px;
  border-width: 4px;
  border-color: ${Color.Background.lite};
  border-radius: 16px;
  background-color: ${Color.Background.mediumLite};
`;

const Photo = styled.Image`
  position: absolute;
  width: 100%;
  height: 100%;
`;

interface FramedPhotoProps {
  uri: string;
  /** Takes the place of a photo that is missing or does not load. */
  fallbackUri?: string;
  width: number;
  /** How far it lies over what is above it. */
  overlap: number;
}

/** An agent's photo; a drawn portrait holds its place. */
export const FramedPhoto = ({ uri, fallbackUri = '', width, overlap }: FramedPhotoProps) => {
  const [failedUri, setFailedUri] = useState('');
  const shownUri = uri && uri !== failedUri ? uri : fallbackUri;
  return (
    <Frame $width={width} $overlap={overlap}>
      <AgentIdImages.ProfileImage imageSize={width / 2} />
      {shownUri ? (
        <Photo
          source={{ uri: shownUri }}
          aria-label="Photo"
          resizeMode="cover"
          onError={() => setFailedUri(uri)}
        />
      ) : null}
    </Frame>
  );
};
