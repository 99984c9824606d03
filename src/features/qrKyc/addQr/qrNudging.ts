import { QRConfig } from '../../../config/families/storeQr/QRConfig';
import { ONBOARDING_BOTTOM_NUDGE, QR_TYPE } from '../../../config/families/storeQr/qrNudges';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue, isRecord, ownEntry } from '../../../utils/object';
import { readFlag, readRecord, readText } from '../../../utils/read';
import { QrDataSource } from '../shared/QrNetworkHelper';

export interface NudgeCard {
  imgUrl: string;
  heading: string;
  description: string;
  primaryButtonText: string;
  secondaryButtonText: string;
}

export interface Nudging {
  /** True: no nudges, only the list with its own add link. */
  killSwitchEnabled: boolean;
  /** One for each code that the store should get. */
  qrTypes: { type: string; card: NudgeCard }[];
  bottomNudge: NudgeCard;
  nudgeShownViaStatApi: boolean;
}

/** More than any counter holds; a larger count from outside must not fill the memory. */
const MOST_OF_A_TYPE = 100;

/** What settings leave out of a card is the built-in one's: without a button it would hold the agent. */
const readCard = (record: unknown, builtIn: unknown): NudgeCard => {
  const read = (field: string) => readText(record, field, readText(builtIn, field));
  return {
    imgUrl: read('IMG_URL'),
    heading: read('HEADING'),
    description: read('SUBHEADING'),
    primaryButtonText: read('PRIMARY_CTA') || readText(builtIn, 'PRIMARY_CTA'),
    secondaryButtonText: read('SECONDARY_CTA'),
  };
};

/** Each type's name as often as its count says, in the order of the keys. */
export const formatResponse = (counts: UnknownRecord): string[] =>
  Object.entries(counts).flatMap(([type, count]) =>
    Array.from({ length: Math.min(Number(count), MOST_OF_A_TYPE) }, () => type),
  );

interface NudgeQuestion {
  merchantId: string;
  storeId: string;
  isOnboardingFlow: boolean;
  /** The counts that the speaker's flow has already asked for. */
  nudgingData?: UnknownRecord;
}

/** Decides which kinds of code the agent is nudged to deploy. */
export const getStatBasedOnConfig = async ({
  isOnboardingFlow,
  nudgingData,
  ...ids
}: NudgeQuestion): Promise<Nudging> => {
  const config = await QRConfig.clazz.getInstance().getConfig();
  const flow = getObjectValue(
    config,
    isOnboardingFlow ? 'qrNudgingOnboardingFlow' : 'qrNudgingServicingFlow',
  );
  const killSwitchEnabled = !isRecord(flow) || Boolean(flow.killSwitchEnabled);

  const nudging = (stat: unknown, nudgeShownViaStatApi = true): Nudging => ({
    killSwitchEnabled,
    // A type without a card would leave the agent without a button.
    qrTypes: formatResponse(readRecord(stat, 'nudgesCountByType')).flatMap((type) => {
      const record = ownEntry(readRecord(config, 'storeQrTypesMapping'), type);
      const card = readCard(record, record && ownEntry(QR_TYPE, type));
      return card.primaryButtonText ? [{ type, card }] : [];
    }),
    bottomNudge: readCard(getObjectValue(flow, 'bottomNudge'), ONBOARDING_BOTTOM_NUDGE),
    nudgeShownViaStatApi,
  });

  if (nudgingData) return nudging(nudgingData);
  if (killSwitchEnabled) return nudging({});
  if (readFlag(flow, 'shouldCallApi')) {
    const { data: body } = await QrDataSource.getQrStat(ids);
    if (readFlag(body, 'success')) return nudging(getObjectValue(body, 'data'));
  }
  return nudging(getObjectValue(flow, 'defaultTypes'), false);
};
