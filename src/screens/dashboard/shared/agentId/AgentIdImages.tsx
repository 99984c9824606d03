/*
 * Turns drawings and hosted pictures into components that the ID photo and ID card screens can
 * place without passing props. Vector drawings go through `picture`, which fixes their size, and
 * sample photos through `sample`, which loads them by address. The profile picture accepts a size
 * of its own, and the logo takes its fill from the theme at render.
 */
import styled from 'styled-components/native';
import { imageUrl } from '../../../../constants/deploymentSettings';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { KefImage } from '../../../../uikit/images/KefImage';
import { type SvgDrawing, SvgIcon } from '../../../../uikit/images/SvgIcon';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { AgentIdDrawings } from './AgentIdDrawings';

/**
 * Returns a component, not an element, so call it at module level: called during a render it would
 * give React a new component type each time and remount the drawing. Without a height the drawing
 * is square.
 */
const picture =
  (svg: SvgDrawing, width: number, height = width) =>
  () => <SvgIcon svg={svg} width={width} height={height} />;

const SamplePhoto = KefImage``;

/**
 * The 154/140 in the address is twice the drawn 77 by 70. The address is worked out at render, not
 * when the module loads.
 */
const sample = (name: string) => () => (
  <SamplePhoto
    source={{ uri: imageUrl(`/images/zub/agent-id/154/140/${name}.png`) }}
    width={77}
    height={70}
  />
);

const ProfileImage = ({ imageSize = 74 }: { imageSize?: number }) => (
  <SvgIcon svg={IconRegistry.ProfileImg} width={imageSize} height={imageSize} />
);

/** Light, for the coloured bands at the top of the ID screens. */
const ZorvaneLogo = () => {
  const { theme } = useThemeInComp();
  return <SvgIcon svg={IconRegistry.ZorvaneLogo} width={115} height={89} fill={theme.color.text.lite} />;
};

/**
 * The frame is 93 high and pulled up by 62, so it reaches 93 - 62 = 31 below the logo's box, with
 * the name at its bottom edge. Changing the height or the margin alone moves the name against the
 * logo.
 */
const NameFrame = styled.View`
  width: 115px;
  height: 93px;
  margin-top: -62px;
  align-items: center;
  justify-content: flex-end;
`;

const Name = styled(Body.L().Bold)`
  letter-spacing: 3px;
  color: ${Color.Text.lite};
`;

/** The company's name: its frame reaches up over the logo, so that the name stands close beneath it. */
const ZorvaneTextLogoImage = () => (
  <NameFrame>
    <Name numberOfLines={1} allowFontScaling={false}>
      ZORVANE
    </Name>
  </NameFrame>
);

/** Ready pictures of the ID photo's and ID card's screens. */
export const AgentIdImages = {
  ProfileImage,
  CameraIcon: picture(AgentIdDrawings.CameraIcon, 28),
  PendingStatusIcon: picture(AgentIdDrawings.PendingStatusIcon, 74),
  InfoIcon: picture(AgentIdDrawings.InfoIcon, 16),
  LiteInfoIcon: picture(AgentIdDrawings.LiteInfoIcon, 16),
  CancelledIcon: picture(AgentIdDrawings.CancelledIcon, 16),
  ZorvaneLogo,
  ZorvaneTextLogoImage,
  CerifiedPartner: picture(AgentIdDrawings.CerifiedPartner, 146, 32),
  UploadSuccessImage: () => <SvgIcon svg={IconRegistry.SuccessCircle} width={224} height={224} />,
  AgentIDSample: { Photo1: sample('photo-1'), Photo2: sample('photo-2'), Photo3: sample('photo-3') },
  CloseSVG: picture(AgentIdDrawings.close, 24),
};
