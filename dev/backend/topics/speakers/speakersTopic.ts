/*
 * Identifies scanned speakers, describes those that stand in a store, and runs the flows that
 * change one of them. A change starts a workflow, passes consent and, for a new SIM, the SIM and
 * login steps, and touches the device or its subscription only at confirmation. The deployment and
 * service answers are merged into the same table.
 */
import { readText } from '../../../../src/utils/read';
import { field, ok, textField } from '../../answers';
import type { ServerRequest, Service, Topic } from '../../types';
import type { Device } from '../../world/devices';
import type { World } from '../../world/World';
import { SPEAKER_LANGUAGES, subscriptionsOf } from '../devices/subscriptions';
import { consentAnswers, simAnswers } from '../devices/workflowSteps';
import { pass, refuse, startWorkflow, workflowOf } from '../devices/workflows';
import { registrationAnswers } from './registrationAnswers';
import { serviceAnswers } from './serviceAnswers';

const FLOW = 'apis/meridel/v1/device/sb/flow';

const FIRMWARE_VERSION = 241;
/**
 * A billing month is a flat 30 days, not a calendar month.
 */
const MONTH_MS = 30 * 86_400_000;

/** A speaker, by the code on its top or on its bottom. */
function scannedSpeaker(world: World, request: ServerRequest): Device {
  const device = world.device(field(request, 'qrValue'));
  const { kind, serialNumber, qrCodeId } = device;
  // The lookup alone does not tell which code was scanned, so the value is compared with the code
  // the app asked for. A serial number sent with type TOP is refused, though it belongs to a real
  // speaker. Any type other than TOP means the serial number.
  const askedCode = field(request, 'qrType') === 'TOP' ? qrCodeId : serialNumber;
  if (kind !== 'SPEAKER' || askedCode !== field(request, 'qrValue'))
    refuse('WRONG_CODE', 'This is not that code of a speaker');
  return device;
}

function placedSpeakerDetails(
  world: World,
  { serialNumber, qrCodeId, variant, storeId, simNumber }: Device,
): object {
  // A speaker in stock has no store to describe, and the lines below need a store id.
  if (!storeId) refuse('DEVICE_NOT_MAPPED_TO_MERCHANT', 'The device stands in no store');
  const { merchantId, name } = world.store(storeId);
  const { planId, language, deployedAt = Date.now() } = subscriptionsOf(world).get(serialNumber) ?? {};
  // The remainder is the time since the last full billing month. A speaker deployed 70 days ago
  // gives 70 % 30 = 10, so the last bill was 10 days ago and the next is due in 20. Without a
  // subscription the deployment counts as now, and so does the last bill.
  const lastBillDate = Date.now() - ((Date.now() - deployedAt) % MONTH_MS);
  const nextBillDate = lastBillDate + MONTH_MS;
  return {
    merchantId,
    deviceId: serialNumber,
    mappedStoreDetails: { id: storeId, name, displayName: name },
    alias: 'Counter speaker',
    qrCodeId,
    simProvider: simNumber && world.sim(simNumber).operator,
    imsiNumber: simNumber,
    mappedOn: deployedAt,
    plandata: {
      planId,
      lastBillDate,
      nextBillDate,
      billPeriod: { fromDate: lastBillDate, toDate: nextBillDate },
    },
    attributes: { PRIMARY_LANGUAGE: { value: SPEAKER_LANGUAGES.find(({ id }) => id === language) } },
    deviceVariantMeta: { deviceVariantType: variant },
    firmwareMetaData: { version: FIRMWARE_VERSION },
  };
}

/** The flows that change a placed speaker. A flow with steps of its own answers them under its literal type. */
const changeAnswers: Service = (world) => ({
  // The type in the path becomes the workflow's type, so one handler opens each kind of change.
  [`POST ${FLOW}/:type/init`]: (request) => {
    world.device(textField(request, 'deviceId'));
    return ok({ flowId: startWorkflow(world, request.params.type ?? '', request.body).id });
  },
  ...consentAnswers(world, `${FLOW}/:type`),
  ...simAnswers(world, `${FLOW}/:type`, 'consent/verify'),
  [`POST ${FLOW}/language_update/:flowId/confirm`]: (request) => {
    const workflow = workflowOf(world, request, 'consent/verify');
    // A speaker without a subscription has nowhere to keep the language; the step still passes,
    // and nothing is changed.
    const subscription = subscriptionsOf(world).get(workflow.deviceId);
    if (subscription) subscription.language = readText(workflow.context, 'language');
    return pass(workflow, 'confirm');
  },
  [`POST ${FLOW}/sim_replacement/:flowId/confirm`]: (request) => {
    // Follows the login, one step later than the language change, because the new SIM has to be
    // taken first. Until here its number is only on the workflow, so a flow broken off earlier
    // leaves the device's number as it was.
    const workflow = workflowOf(world, request, 'login/init');
    world.device(workflow.deviceId).simNumber = workflow.simNumber;
    return pass(workflow, 'confirm');
  },
});

/**
 * Both scan answers go through `scannedSpeaker`, so a wrong code is refused in the same way. The
 * second one needs no store and also works for a speaker in stock.
 */
export const speakersTopic: Topic = {
  answers: (world) => ({
    'POST apis/meridel/v1/device/sb/qr/device/details/fetch': (request) =>
      ok(placedSpeakerDetails(world, scannedSpeaker(world, request))),
    'POST apis/meridel/v1/device/sb/qr/device/meta/fetch': (request) =>
      ok({ deviceId: scannedSpeaker(world, request).serialNumber, firmwareVersion: FIRMWARE_VERSION }),
    ...serviceAnswers(world),
    ...changeAnswers(world),
    ...registrationAnswers(world),
  }),
  settings: {
    appConfig: {
      generalConfig: {
        REVERSE_PICKUP_ENTRY: true,
        ENABLE_DAZEZADI_LANG_CHANGE_FLOW: true,
        SIM_REPLACEMENT_ENTRY: true,
      },
    },
  },
  switches: {
    'Speaker without a mandate': { appConfig: { generalConfig: { ENABLE_UPI_MANDATE: false } } },
    'Speaker by order': {
      tonquil: { SbMappingConfig: { killSwitchKefMandatoryFlow: false, killSwitchOrderByPassFlow: false } },
    },
    'QR nudging after a speaker': { tonquil: { SbMappingConfig: { killSwitchQrNudgingFlow: false } } },
  },
};
