/*
 * Shows what stays the same when a speaker is replaced: the store, the voice language and the
 * rental plan. The reader turns the service's untyped answer into text that can be displayed, and
 * the cards lay that text out without formatting it further. The props type is inferred from the
 * reader, so both sides change together. A fee missing from the answer is read as 0 before it is
 * formatted.
 */
import styled from 'styled-components/native';
import { Flex1, FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import {
  H12GreyText,
  H12PrimaryBoldText,
  H14PrimaryBoldText,
  H14PrimaryText,
} from '../../../../uikit/text/TextVariants';
import { Color } from '../../../../uikit/tokens/Color';
import { readNumber, readText } from '../../../../utils/read';
import { NOTE } from '../../../shared/constants/deviceFlowTexts';
import { rupeesOf } from '../../../shared/plan/DevicePlan';
import {
  MAPPED_TO,
  RENTAL_FEE,
  RENTAL_PLAN,
  SET_UP_FEE,
  TQ_REPLACEMENT_VALUE,
  VOICE_LANGUAGE,
} from '../../shared/constants/SbFlowTexts';

/** What the new speaker takes over from the old one. */
export const readDeviceAttributes = (data: unknown) => ({
  storeName: readText(data, 'mappedStoreDetails.displayName'),
  language: readText(data, 'language'),
  planDescription: readText(data, 'plan.description'),
  setupFee: rupeesOf(readNumber(data, 'plan.subscriptionFee.initialAmount') ?? 0),
  rentalFee: rupeesOf(readNumber(data, 'plan.subscriptionFee.finalAmount') ?? 0),
});

/**
 * Inferred, so a field added to the reader at once becomes a required prop of the cards.
 */
export type DeviceAttributes = ReturnType<typeof readDeviceAttributes>;

/**
 * Clipping is needed because the language band paints its own square background, which would
 * otherwise cover the rounded corners.
 */
const Card = styled.View`
  overflow: hidden;
  border-radius: 8px;
  border: 1px solid ${Color.Separator.medium};
`;

const Lines = styled.View`
  gap: 4px;
  padding: 12px;
`;

/**
 * Stands beside the padded lines rather than inside them, so its background reaches both edges of
 * the card.
 */
const Band = styled(H12PrimaryBoldText)`
  padding: 8px 12px;
  background-color: ${Color.Separator.lite};
`;

const Fees = styled(FlexRowAlignCenter)`
  margin-top: 8px;
`;

const Note = styled(H12GreyText)`
  padding: 12px;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.medium};
`;

const NoteLead = styled(H12PrimaryBoldText)`
  color: ${Color.Tag.alert};
`;

/**
 * Expects finished text: the amount was already turned into rupees by the reader.
 */
const Fee = ({ label, amount }: { label: string; amount: string }) => (
  <Flex1>
    <H12GreyText>{label}</H12GreyText>
    <H14PrimaryBoldText>{amount}</H14PrimaryBoldText>
  </Flex1>
);

/**
 * The language is joined to its label without a separator, so the label constant has to bring its
 * own, as in "Voice Language: English".
 */
export const CarriedOverCards = ({
  storeName,
  language,
  planDescription,
  setupFee,
  rentalFee,
}: DeviceAttributes) => (
  <>
    <Card>
      <Lines>
        <H12GreyText>{MAPPED_TO}</H12GreyText>
        <H14PrimaryBoldText>{storeName}</H14PrimaryBoldText>
      </Lines>
      <Band>{VOICE_LANGUAGE + language}</Band>
    </Card>
    <Card>
      <Lines>
        <H14PrimaryBoldText>{RENTAL_PLAN}</H14PrimaryBoldText>
        <H14PrimaryText>{planDescription}</H14PrimaryText>
        <Fees>
          <Fee label={SET_UP_FEE} amount={setupFee} />
          <Fee label={RENTAL_FEE} amount={rentalFee} />
        </Fees>
      </Lines>
      <Note>
        <NoteLead>{NOTE}</NoteLead>
        {TQ_REPLACEMENT_VALUE}
      </Note>
    </Card>
  </>
);
