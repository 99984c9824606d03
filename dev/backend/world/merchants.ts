import { deploymentSettings } from '../../../src/constants/deploymentSettings';
import type { onboardingStages } from '../../../src/constants/tables/onboardingStages';
import type { Address, Place } from './places';

export type Stage = keyof typeof onboardingStages.MO_STAGES_MAP;

export interface BankAccount {
  accountId: string;
  accountNo: string;
  ifsc: string;
  accountHolderName: string;
}

export interface Merchant {
  merchantId: string;
  /** The shop's name. */
  name: string;
  ownerName: string;
  phoneNumber: string;
  email: string;
  stage: Stage;
  /** The lowest node of the category tree that was chosen; `categoryPath` gives those above it. */
  categoryId: string;
  address: Address;
  bankAccount: BankAccount | null;
  kycState: 'PENDING' | 'UPLOADED' | 'VERIFIED' | 'REJECTED' | null;
  /** Who signed the merchant up, and when. */
  agentId: string;
  createdAt: number;
}

export interface Store {
  storeId: string;
  merchantId: string;
  name: string;
  categoryId: string;
  address: Address;
  place: Place;
  sectorId: string;
}

/** One of the company's payment stickers. */
export interface QrCode {
  qrCodeId: string;
  /** null = on no shop's wall yet. */
  storeId: string | null;
  terminalId: string | null;
  /** Phone numbers that are told of each payment. */
  receivers: string[];
  isEnabled: boolean;
}

/** What one of the company's payment stickers holds. */
export const stickerText = (qrCodeId: string): string =>
  `upi://pay?pa=${qrCodeId}@${deploymentSettings.PAYMENT_HANDLE_SUFFIXES[0]}&pn=ZorvaneMerchant`;
