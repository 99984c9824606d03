/*
 * Draws what is known of the current merchant as one scrolling form of cards, from the business
 * and address details down to the bank account, the KYC state and the reason a workflow gave for
 * being stuck. Nothing is fetched here: the cards read the merchant and the document history from
 * the store, while the reviewed marks, the session flag and the photo action come in as props. The
 * branding and QR cards wait until the merchant's stage has reached theirs, so the form grows with
 * the onboarding.
 */
import { useRef } from 'react';
import type { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useAppSelector } from '../../../store/storeHooks';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { readNumber, readText } from '../../../utils/read';
import { formatTextToTitleCase } from '../../../utils/text';
import { Form } from '../formParts';
import { KYCHistory } from '../shared/kycHistory/KYCHistory';
import { useCurrentMerchant } from '../storeReaders';
import { DetailSection } from './DetailSection';
import { AddressDetails, BankDetails, Caption, CaptionedCard, MerchantDetails } from './merchantCards';
import { hasReachedStage, stagePosition } from './stageRules';

const STAGE = AppConstants.MO_STAGES_MAP;
const { BRANDING_CARD, MAPPED_QR_CARD, QR_DOC_CARD } = AppConstants.ASSISTED_REVIEW_CARD_TITLE;

const Status = Body.M().Regular;

const ListCaption = styled(Caption)`
  margin: ${Spacing.S12}px 0 0;
  padding-top: ${Spacing.S12}px;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.medium};
`;

const KycCard = () => {
  const { kycState, merchantId } = useCurrentMerchant();
  const history = useAppSelector((state) => state.merchantKyc.history);
  // Without a state and without history the card says that KYC was not attempted. A state with
  // history shows both, and history without a state shows the list alone, because the
  // not-attempted text would contradict the documents below it.
  const hasHistory = history.length > 0;
  return (
    <CaptionedCard icon={IconRegistry.MerchantKyc} caption={AppConstants.KYC_STATUS}>
      {kycState || !hasHistory ? (
        <Status>{formatTextToTitleCase(kycState) || AppConstants.KYC_NOT_ATTEMPTED}</Status>
      ) : null}
      {hasHistory ? (
        <>
          <ListCaption>Document List</ListCaption>
          <KYCHistory list={history} merchantId={merchantId} />
        </>
      ) : null}
    </CaptionedCard>
  );
};

interface ReviewCardsProps {
  /**
   * Keyed by stage name, for example `MAPPED: true`. An absent key reads as undefined, so that
   * card counts as not reviewed.
   */
  reviewedStages: Record<string, boolean>;
  /**
   * Without a session the bank card is handed GENERATE_OTP as its status, and the account number
   * stays hidden.
   */
  hasSession: boolean;
  onViewShopPhotos: () => void;
}

/** All that has been captured of the merchant; the newest stands last, and is scrolled into view. */
export const ReviewCards = ({ reviewedStages, hasSession, onViewShopPhotos }: ReviewCardsProps) => {
  // The stage also decides whether the bank card can be edited: up to and including
  // VERIFICATION_INITIATED, since the positions are compared with `<=`.
  const { onboardingStage: stage, uploadedStates, merchantDetails } = useCurrentMerchant();
  // Cards and the document list can arrive after the first render, so the scrolling hangs on the
  // change of content size and not on mounting. The optional call covers a callback that comes
  // while no list is attached.
  const list = useRef<ScrollView>(null);
  // A count of exactly 0 hides the QR card even when the stage is MAPPED or later. A count of 2
  // gives a value that starts with "2 " and sets the added mark, which asks for more than 0.
  const qrCodeCount = readNumber(merchantDetails, 'qrCodeCount');
  // An empty text counts as no reason, and the last card is then left out.
  const stuckBecause = readText(merchantDetails, 'kycWorkflowErrorMeta.errorMsg');
  return (
    <Form ref={list} onContentSizeChange={() => list.current?.scrollToEnd()}>
      <MerchantDetails reviewedStages={reviewedStages} />
      <AddressDetails isReviewed={reviewedStages.ADDRESS_DETAILS} />
      {hasReachedStage(stage, STAGE.BRANDING_ADDED) ? (
        <DetailSection
          title={BRANDING_CARD.TITLE}
          isReviewed={reviewedStages.BRANDING_ADDED}
          ctaTitle={AppConstants.VIEW_BUTTON}
          ctaAction={onViewShopPhotos}
          details={[
            {
              label: BRANDING_CARD.LABELS.PHOTOS_ADDED,
              value: BRANDING_CARD.LABELS.VALUE_TEXT,
              showIcon: true,
              statusAdded: uploadedStates.BRAND_IMAGE,
            },
          ]}
        />
      ) : null}
      {hasReachedStage(stage, STAGE.MAPPED) && qrCodeCount !== 0 ? (
        <DetailSection
          title={MAPPED_QR_CARD.TITLE}
          isReviewed={reviewedStages.MAPPED}
          details={[
            {
              label: MAPPED_QR_CARD.LABELS.QR_ADDED,
              value: `${qrCodeCount} ${MAPPED_QR_CARD.LABELS.VALUE_TEXT}`,
              showIcon: true,
              statusAdded: qrCodeCount > 0,
            },
          ]}
        />
      ) : null}
      {hasReachedStage(stage, STAGE.QR_DOC_ADDED) ? (
        <DetailSection
          title={QR_DOC_CARD.TITLE}
          isReviewed={reviewedStages.QR_DOC_ADDED}
          details={[
            {
              label: QR_DOC_CARD.LABELS.PHOTOS_ADDED,
              value: QR_DOC_CARD.LABELS.VALUE_TEXT,
              showIcon: true,
              statusAdded: uploadedStates.QR_CODE,
            },
          ]}
        />
      ) : null}
      <BankDetails
        otpStatus={hasSession ? undefined : AppConstants.GENERATE_OTP}
        editable={stagePosition(stage) <= stagePosition(STAGE.VERIFICATION_INITIATED)}
      />
      <KycCard />
      {stuckBecause ? (
        <CaptionedCard icon={IconRegistry.Bank} caption={AppConstants.ZV_WORKFLOW_STATUS}>
          <Status>{stuckBecause}</Status>
        </CaptionedCard>
      ) : null}
    </Form>
  );
};
