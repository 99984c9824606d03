/*
 * Shows a merchant's category and size as tags above a rate card picture. The details come with
 * the route, while the picture's address comes from the general config, so the sheet also has to
 * work without a picture. The header, the wrapper and the "DONE" button share one `close`, a
 * tracked step back; visibility is fixed, so the sheet goes when its route does.
 */
import { useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { ModalWrapper } from '../../../../components/modals/ModalWrapper';
import { SheetHeader } from '../../../../components/sheets/SheetHeader';
import { SheetPanel } from '../../../../components/sheets/SheetPanel';
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../../config/families/general/getGeneralConfigValue';
import { PosFlowConstants } from '../../../../devices/cardmachine/shared/PosFlowConstants';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { TrackedNavigationHelper } from '../../../../routing/TrackedNavigationHelper';
import { FullWidthFooterButton } from '../../../../uikit/buttons/FullWidthFooterButton';
import { Body } from '../../../../uikit/text/textStyles';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { readText } from '../../../../utils/read';

/**
 * `navigation` may be absent; `close` hands it on as it is.
 */
interface RateCardModalProps extends Partial<Pick<ScreenProps, 'navigation'>> {
  /** The merchant's details; category and size are read. */
  posMerchantDetails?: unknown;
}

/**
 * Takes no more height than it needs, and shrinks and scrolls when the sheet runs out of room, so
 * the header and button stay in reach.
 */
const Content = styled.ScrollView`
  flex-grow: 0;
  flex-shrink: 1;
`;

const Tags = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  gap: ${Spacing.S8}px;
  padding: 0 ${Spacing.S16}px ${Spacing.S16}px;
`;

/**
 * The limit makes a long value wrap inside its tag instead of running past the row.
 */
const Tag = styled(Body.S().Regular)`
  max-width: 100%;
  padding: ${Spacing.S4}px ${Spacing.S8}px;
  border-radius: ${Spacing.S4}px;
  background-color: ${Color.Background.mediumLite};
`;

const { Bold: TagValue } = Body.S();

/**
 * The height is set where the picture is drawn, as it depends on the window.
 */
const Picture = styled.Image`
  width: 100%;
`;

/**
 * On a window 400 wide the picture is 400 * 0.64 = 256 high.
 */
const HEIGHT_TO_WINDOW_WIDTH = 0.64;

/**
 * Each label with the field that it shows. The field is also the React key, so it must not occur
 * twice.
 */
const tags = [
  [PosFlowConstants.CATEGORY_LABEL, 'superCategory'],
  [PosFlowConstants.MERCHANT_LABEL, 'derivedBusinessSize'],
] as const;

/** What a card machine costs a merchant of this category and size. */
export const RateCardModal = ({ posMerchantDetails, navigation }: RateCardModalProps) => {
  // The hook draws the sheet again when the window changes, so the picture's height follows a
  // rotation.
  const { width } = useWindowDimensions();
  // Used only after a check that it is a text and not empty; any other value leaves the picture
  // out.
  const pictureUrl = getGeneralConfigValue(GeneralConfigKeys.RATE_CARD_IMAGE_URI);

  const close = () => {
    TrackedNavigationHelper.goBack(navigation, {
      workFlow: PosFlowConstants.POS_WORK_FLOWS.POS_REGISTRATION,
      funcName: 'onClose',
    });
  };

  return (
    <ModalWrapper isVisible onClose={close}>
      <SheetPanel>
        <SheetHeader title={PosFlowConstants.RATE_CARD} onClose={close} />
        <Content>
          <Tags>
            {tags.map(([label, field]) => (
              <Tag key={field}>
                {label}
                <TagValue>{readText(posMerchantDetails, field)}</TagValue>
              </Tag>
            ))}
          </Tags>
          {typeof pictureUrl === 'string' && pictureUrl ? (
            <Picture
              source={{ uri: pictureUrl }}
              resizeMode="contain"
              style={{ height: width * HEIGHT_TO_WINDOW_WIDTH }}
              accessibilityLabel={PosFlowConstants.RATE_CARD}
            />
          ) : null}
        </Content>
        <FullWidthFooterButton buttonTitle={PosFlowConstants.DONE} buttonPress={close} />
      </SheetPanel>
    </ModalWrapper>
  );
};
