/*
 * Draws the cards on which an agent reviews the current merchant's business, address and bank
 * details. The cards take the merchant's data from the store through useCurrentMerchant, while the
 * parent passes in only what concerns the review itself, such as whether a section is reviewed or
 * the account may be shown. The first two cards list labelled values in a DetailSection; the bank
 * card uses CaptionedCard, a frame of icon, caption and content that other cards can share.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { KefImage } from '../../../uikit/images/KefImage';
import type { SvgDrawing } from '../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import type { UnknownRecord } from '../../../utils/object';
import { isNullOrEmptyObject } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { BankAccountRow } from '../bank/BankRow';
import { useCurrentMerchant } from '../storeReaders';
import { DetailSection, ReviewCard } from './DetailSection';

const { BUSINESS_DETAILS_CARD, ADDRESS_DETAILS_CARD } = AppConstants.ASSISTED_REVIEW_CARD_TITLE;

export const MerchantDetails = ({ reviewedStages }: { reviewedStages: Record<string, boolean> }) => {
  const { merchantDetails, categoryDetails } = useCurrentMerchant();
  const { TITLE, LABELS } = BUSINESS_DETAILS_CARD;
  return (
    <DetailSection
      title={TITLE}
      isReviewed={reviewedStages.BUSINESS_DETAILS}
      details={[
        { label: LABELS.SHOP_NAME, value: readText(merchantDetails, 'merchantName') },
        { label: LABELS.OWNER_NAME, value: readText(merchantDetails, 'businessName') },
        { label: LABELS.PHONE_NUMBER, value: readText(merchantDetails, 'phoneNumber') },
        { label: LABELS.SUPER_CATEGORY, value: readText(categoryDetails, 'superCategory') },
        { label: LABELS.CATEGORY, value: readText(categoryDetails, 'category') },
        { label: LABELS.SUB_CATEGORY, value: readText(categoryDetails, 'subCategory') },
      ]}
    />
  );
};

/**
 * Builds the address as three lines. Building "12", street "MG Road", city "Mysuru", state
 * "Karnataka" and pin code 570001 give "12, MG Road,", then "Mysuru," and then "Karnataka,
 * 570001.". The locality brings its own comma and vanishes without a trace when empty; the other
 * parts leave their comma behind.
 */
const addressText = (address: UnknownRecord): string => {
  // Null and undefined become empty text, where String alone would print them as words; a numeric
  // pin code becomes text.
  const part = (name: string) => String(address[name] ?? '');
  const locality = part('locality') && `${part('locality')}, `;
  return `${part('building')}, ${part('street')},\n  ${locality}${part('city')}, \n  ${part('state')}, ${part('pinCode')}.`;
};

export const AddressDetails = ({ isReviewed }: { isReviewed?: boolean }) => {
  const { addressDetails } = useCurrentMerchant();
  const { TITLE, LABELS } = ADDRESS_DETAILS_CARD;
  return (
    <DetailSection
      title={TITLE}
      isReviewed={isReviewed}
      details={[{ label: LABELS.ADDRESS, value: addressText(addressDetails) }]}
    />
  );
};

const IconCard = styled(ReviewCard)`
  flex-direction: row;
  gap: ${Spacing.S12}px;
`;

export const Caption = styled(Body.S().Bold)`
  margin-bottom: ${Spacing.S4}px;
  color: ${Color.Text.medium};
`;

interface CaptionedCardProps {
  /**
   * Without it the frame still draws SvgIcon, with no drawing to show.
   */
  icon?: SvgDrawing;
  caption: string;
  children?: ReactNode;
}

export const CaptionedCard = ({ icon, caption, children }: CaptionedCardProps) => {
  const { theme } = useThemeInComp();
  return (
    <IconCard>
      <SvgIcon svg={icon} fill={theme.color.icon.medium} />
      <Flex1>
        <Caption>{caption}</Caption>
        {children}
      </Flex1>
    </IconCard>
  );
};

const Blurred = KefImage`
  align-self: center;
  margin-top: ${Spacing.S12}px;
`;

interface BankDetailsProps {
  /** "GENERATE PASSCODE" hides the account: only a merchant who is present lets it be seen. */
  otpStatus?: string;
  editable: boolean;
}

/**
 * `editable` moves the emphasis from the bank icon in front to an edit icon at the end. That icon
 * is only a mark: no press is handled here, so the parent has to make the card touchable.
 */
export const BankDetails = ({ otpStatus, editable }: BankDetailsProps) => {
  const { bankDetails } = useCurrentMerchant();
  const { width, height } = useWindowDimensions();
  const { theme } = useThemeInComp();
  // This return has to stay below the hooks, since React needs the same hooks to run in the same
  // order on each render.
  if (isNullOrEmptyObject(bankDetails)) return null;
  // The account is not rendered under the picture at all, so it cannot be read from the screen or
  // by a screen reader. The picture follows the window: at 400 by 800 it measures 320 by 120.
  if (otpStatus === AppConstants.GENERATE_OTP) {
    return (
      <Blurred
        accessibilityLabel="Hidden bank details"
        source={{ uri: AppConstants.IMAGE_URL.BLURRED_BANK }}
        resizeMode="stretch"
        width={width * 0.8}
        height={height * 0.15}
      />
    );
  }
  return (
    <CaptionedCard icon={editable ? undefined : IconRegistry.Bank} caption="BANK DETAILS">
      <FlexRowAlignCenter>
        <BankAccountRow account={bankDetails} />
        {editable ? <SvgIcon svg={IconRegistry.Edit} fill={theme.color.icon.mediumLite} /> : null}
      </FlexRowAlignCenter>
    </CaptionedCard>
  );
};
