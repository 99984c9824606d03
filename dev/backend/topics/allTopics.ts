import type { Topic } from '../types';
import { addressTopic } from './address/addressTopic';
import { agentOnboardingTopic } from './agentOnboarding/agentOnboardingTopic';
import { agentPhotoTopic } from './agentPhoto/agentPhotoTopic';
import { agentsTopic } from './agents/agentsTopic';
import { cardMachinesTopic } from './cardMachines/cardMachinesTopic';
import { checkoutTopic } from './checkout/checkoutTopic';
import { coursesTopic } from './courses/coursesTopic';
import { devicesTopic } from './devices/devicesTopic';
import { formsTopic } from './forms/formsTopic';
import { helpTopic } from './help/helpTopic';
import { homeTopic } from './home/homeTopic';
import { inventoryTopic } from './inventory/inventoryTopic';
import { journeyTopic } from './journey/journeyTopic';
import { leadsTopic } from './leads/leadsTopic';
import { mandatesTopic } from './mandates/mandatesTopic';
import { meetingsTopic } from './meetings/meetingsTopic';
import { merchantsTopic } from './merchants/merchantsTopic';
import { onboardingTopic } from './onboarding/onboardingTopic';
import { passcodesTopic } from './passcodes/passcodesTopic';
import { paymentsTopic } from './payments/paymentsTopic';
import { qrNudgesTopic } from './qrNudges/qrNudgesTopic';
import { sectorsTopic } from './sectors/sectorsTopic';
import { speakerOrdersTopic } from './speakerOrders/speakerOrdersTopic';
import { speakerPickupTopic } from './speakerPickup/speakerPickupTopic';
import { speakerReplacementTopic } from './speakerReplacement/speakerReplacementTopic';
import { speakersTopic } from './speakers/speakersTopic';
import { storeImagesTopic } from './storeImages/storeImagesTopic';
import { storesTopic } from './stores/storesTopic';
import { tasksTopic } from './tasks/tasksTopic';
import { teamTopic } from './team/teamTopic';

/** Every topic of the sample backend, one a line, in the order of the alphabet. */
export const allTopics = (): Topic[] => [
  agentOnboardingTopic,
  addressTopic,
  agentPhotoTopic,
  agentsTopic,
  cardMachinesTopic,
  checkoutTopic,
  coursesTopic,
  devicesTopic,
  formsTopic,
  helpTopic,
  homeTopic,
  mandatesTopic,
  inventoryTopic,
  leadsTopic,
  meetingsTopic,
  merchantsTopic,
  onboardingTopic,
  passcodesTopic,
  paymentsTopic,
  qrNudgesTopic,
  sectorsTopic,
  speakerOrdersTopic,
  speakerPickupTopic,
  speakerReplacementTopic,
  journeyTopic,
  speakersTopic,
  storesTopic,
  storeImagesTopic,
  tasksTopic,
  teamTopic,
];
