import styled from 'styled-components/native';
import type { ColorToken } from '../../../uikit/theme/useThemeInComp';
import { AgentIdImages } from '../shared/agentId/AgentIdImages';

const Band = styled.View<{ $color: ColorToken; $height: number }>`
  align-self: stretch;
  align-items: center;
  height: ${({ $height }) => $height}px;
  padding-top: 8px;
  border-bottom-left-radius: 32px;
  border-bottom-right-radius: 32px;
  background-color: ${({ $color }) => $color};
`;

/** The company's logo on a coloured band, over whose lower edge a photo can lie. */
export const HeaderLogo = ({ color, height }: { color: ColorToken; height: number }) => (
  <Band $color={color} $height={height}>
    <AgentIdImages.ZorvaneLogo />
    <AgentIdImages.ZorvaneTextLogoImage />
  </Band>
);
