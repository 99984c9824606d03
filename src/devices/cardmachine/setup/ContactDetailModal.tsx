/*
 * Shows a sheet with two contacts, each with a phone number and an email address. The parent owns
 * the visibility: the wrapper and the header get the same onClose, so both ways of closing end in
 * the parent's callback.
 */
import styled from 'styled-components/native';
import { ModalWrapper } from '../../../components/modals/ModalWrapper';
import { SheetHeader } from '../../../components/sheets/SheetHeader';
import { SheetPanel } from '../../../components/sheets/SheetPanel';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexRow } from '../../../uikit/layout/FlexLayouts';
import { H14PrimaryText, H16PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import type { PosContact, PosListData } from './POSSetupProviderImpl';
import { PosSetupTexts } from './PosSetupTexts';

const Block = styled(FlexRow)`
  gap: 12px;
  padding: 8px 16px 24px;
`;

/**
 * Used inside another text, so the address runs on in the same line as its label, and only the
 * address gets the colour and the underline.
 */
const Address = styled(H14PrimaryText)`
  color: ${Color.Main.secondary};
  text-decoration-line: underline;
`;

/**
 * The hook sits in the JSX but runs unconditionally on each render, as hooks must; putting the
 * icon behind a condition would break that.
 */
const Contact = ({ title, contact: { phone, email } }: { title: string; contact: PosContact }) => (
  <Block>
    <SvgIcon svg={IconRegistry.Call} fill={useThemeInComp().theme.color.main.secondary} />
    <Flex1 style={{ gap: 4 }}>
      <H16PrimaryBoldText role="heading">{title}</H16PrimaryBoldText>
      <H14PrimaryText>{`${PosSetupTexts.CONTACT_NUMBER}: ${phone}`}</H14PrimaryText>
      <H14PrimaryText>
        {PosSetupTexts.EMAIL}: <Address>{email}</Address>
      </H14PrimaryText>
    </Flex1>
  </Block>
);

interface ContactDetailModalProps {
  /**
   * Asks for just the two contacts, so a whole PosListData fits as well as an object with only
   * these.
   */
  contacts: Pick<PosListData, 'zqContact' | 'providerContact'>;
  isVisible: boolean;
  onClose: () => void;
}

/** Whom to ask for help: the company, and the partner that runs the billing system. */
export const ContactDetailModal = ({ contacts, isVisible, onClose }: ContactDetailModalProps) => (
  <ModalWrapper isVisible={isVisible} onClose={onClose}>
    <SheetPanel>
      <SheetHeader title={PosSetupTexts.CONTACT} onClose={onClose} />
      <Contact title={PosSetupTexts.COMPANY_CONTACT} contact={contacts.zqContact} />
      <Contact title={PosSetupTexts.BILLING_POS} contact={contacts.providerContact} />
    </SheetPanel>
  </ModalWrapper>
);
