import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { SheetPanel } from '../../../../components/sheets/SheetPanel';
import type { PickedFile } from '../../../../host/FilePicker';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { wayOut } from '../../../../routing/wayOut';
import { Body, Heading } from '../../../../uikit/text/textStyles';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { AgentIDDataProvider } from '../../../dashboard/shared/agentId/AgentIDDataProvider';
import { AgentIdImages } from '../../../dashboard/shared/agentId/AgentIdImages';
import { AgentIdTexts } from '../../../dashboard/shared/agentId/AgentIdTexts';
import { asHandler } from '../../shared/asHandler';
import { ModalSlideWrapper } from '../ModalSlideWrapper';

interface IDPhotoPickerModalProps {
  /** Gets the cropped photo's file path when the sheet has closed. */
  confirmUpload?: (path: string) => void;
}

/** The screen beneath stays as bright as it is, so the sheet stands out by its shadow. */
const Sheet = styled(SheetPanel)`
  box-shadow: 0 -2px 12px rgba(0, 0, 0, 0.3);
`;

const TitleRow = styled.View`
  flex-direction: row;
  align-items: center;
  padding-left: ${Spacing.S16}px;
`;

const Title = styled(Heading.H3().Bold)`
  flex: 1;
`;

const CloseButton = styled(DebouncedTouchable)`
  width: 56px;
  height: 56px;
  align-items: center;
  justify-content: center;
`;

const Guidance = styled.ScrollView`
  flex-grow: 0;
  flex-shrink: 1;
  padding: 0 ${Spacing.S16}px;
`;

const Line = styled.View`
  height: 1px;
  margin: ${Spacing.S12}px 0;
  background-color: ${Color.Separator.medium};
`;

const Hint = styled(Body.M().Regular)`
  color: ${Color.Text.medium};
`;

const Samples = styled.View`
  flex-direction: row;
  padding: ${Spacing.S12}px 0;
`;

const Sample = styled.View<{ $share: number }>`
  flex: ${({ $share }) => $share};
  align-items: center;
`;

const Caption = styled(Body.S().Regular)`
  text-align: center;
`;

const Choices = styled.View`
  flex-direction: row;
  padding: ${Spacing.S8}px 0;
`;

const Choice = styled(DebouncedTouchable)`
  flex: 1;
  min-height: 56px;
  padding: 0 ${Spacing.S4}px;
  align-items: center;
  justify-content: center;
`;

const Pill = styled.View`
  width: 168px;
  max-width: 100%;
  min-height: 40px;
  align-items: center;
  justify-content: center;
  border-radius: 20px;
  background-color: ${Color.Main.secondary};
`;

const { Bold: ChoiceText } = Body.L();

const CameraText = styled(ChoiceText)`
  color: ${Color.Text.secondary};
`;

const GalleryText = styled(ChoiceText)`
  color: ${Color.Text.lite};
`;

const { CloseSVG, AgentIDSample } = AgentIdImages;

const samples = [
  { Photo: AgentIDSample.Photo1, share: 0.4, caption: 'Face should\nbe visible' },
  { Photo: AgentIDSample.Photo2, share: 0.6, caption: 'Avoid blur\nand shake' },
  { Photo: AgentIDSample.Photo3, share: 0.5, caption: 'Use plain\nBackground' },
];

/** Takes or chooses the photo for the agent's ID card, with advice on what it should show. */
export const IDPhotoPickerModal = ({ confirmUpload }: IDPhotoPickerModalProps) => {
  const life = useScreenLife();
  const provider = useDataProvider(() => new AgentIDDataProvider());
  const close = () => NavigationHelper.goBack();

  const choose = async (pick: () => Promise<PickedFile[]>) => {
    let path: string;
    try {
      path = await provider.cropImage(await pick());
    } catch {
      // Cancelled, or refused with the camera's own message: the agent may choose again.
      return;
    }
    // The agent may have closed the sheet before the camera came up.
    wayOut(life);
    asHandler(confirmUpload)(path);
  };

  return (
    <ModalSlideWrapper onClose={close}>
      <Sheet>
        <TitleRow>
          <Title role="heading">{AgentIdTexts.id_card_photo}</Title>
          <CloseButton aria-label="Close" onPress={close}>
            <CloseSVG />
          </CloseButton>
        </TitleRow>
        <Guidance>
          <Hint>{AgentIdTexts.this_picture_will_be_show}</Hint>
          <Line />
          <ChoiceText>{AgentIdTexts.dos_and_donts}</ChoiceText>
          <Samples>
            {samples.map(({ Photo, share, caption }) => (
              <Sample key={caption} $share={share}>
                <Photo />
                <Caption>{caption}</Caption>
              </Sample>
            ))}
          </Samples>
        </Guidance>
        <Line style={{ marginTop: 0, marginBottom: 0 }} />
        <Choices>
          <Choice onPress={() => void choose(() => provider.pickImageFromCamera())}>
            <CameraText>{AgentIdTexts.take_photo}</CameraText>
          </Choice>
          <Choice onPress={() => void choose(() => provider.pickImageFromGallery())}>
            <Pill>
              <GalleryText>{AgentIdTexts.open_gallery}</GalleryText>
            </Pill>
          </Choice>
        </Choices>
      </Sheet>
    </ModalSlideWrapper>
  );
};
