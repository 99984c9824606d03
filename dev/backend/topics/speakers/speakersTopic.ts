import { readText } from '../../../../src/utils/read';
import { field, ok, textField } from '../../answers';
import type { ServerRequest, Service, Topic } from '../../types';
import type { World } from '../../world/World';
import { subscriptionsOf } from '../devices/subscriptions';
import { consentAnswers, simAnswers } from '../devices/workflowSteps';
import { pass, refuse, startWorkflow, workflowOf } from '../devices/workflows';
import { registrationAnswers } from './registrationAnswers';

const FLOW = 'apis/meridel/v1/device/sb/flow';

/** A speaker that stands in a store, by the code on its top or on its bottom. */
function speakerDetails(world: World, request: ServerRequest): object {
  const { kind, serialNumber, qrCodeId, variant, storeId } = world.device(field(request, 'qrValue'));
  const askedCode = field(request, 'qrType') === 'TOP' ? qrCodeId : serialNumber;
  if (kind !== 'SPEAKER' || askedCode !== field(request, 'qrValue'))
    refuse('WRONG_CODE', 'This is not that code of a speaker');
  if (!storeId) refuse('DEVICE_NOT_MAPPED_TO_MERCHANT', 'The device stands in no store');
  const { merchantId, name } = world.store(storeId);
  return {
    merchantId,
    deviceId: serialNumber,
    mappedStoreDetails: { id: storeId, name },
    deviceVariantMeta: { deviceVariantType: variant },
    firmwareMetaData: { version: '2.4.1' },
  };
}

/** The flows that change a placed speaker. A flow with steps of its own answers them under its literal type. */
const changeAnswers: Service = (world) => ({
  [`POST ${FLOW}/:type/init`]: (request) => {
    world.device(textField(request, 'deviceId'));
    return ok({ flowId: startWorkflow(world, request.params.type ?? '', request.body).id });
  },
  ...consentAnswers(world, `${FLOW}/:type`),
  ...simAnswers(world, `${FLOW}/:type`, 'consent/verify'),
  [`POST ${FLOW}/language_update/:flowId/confirm`]: (request) => {
    const workflow = workflowOf(world, request, 'consent/verify');
    const subscription = subscriptionsOf(world).get(workflow.deviceId);
    if (subscription) subscription.language = readText(workflow.context, 'language');
    return pass(workflow, 'confirm');
  },
  [`POST ${FLOW}/sim_replacement/:flowId/confirm`]: (request) => {
    const workflow = workflowOf(world, request, 'login/init');
    world.device(workflow.deviceId).simNumber = workflow.simNumber;
    return pass(workflow, 'confirm');
  },
});

export const speakersTopic: Topic = {
  answers: (world) => ({
    'POST apis/meridel/v1/device/sb/qr/device/details/fetch': (request) => ok(speakerDetails(world, request)),
    ...changeAnswers(world),
    ...registrationAnswers(world),
  }),
  settings: { appConfig: { generalConfig: { REVERSE_PICKUP_ENTRY: true, SIM_REPLACEMENT_ENTRY: true } } },
  switches: {
    'Speaker without a mandate': { appConfig: { generalConfig: { ENABLE_UPI_MANDATE: false } } },
    'Speaker by order': { tonquil: { SbMappingConfig: { killSwitchKefMandatoryFlow: false } } },
    'QR nudging after a speaker': { tonquil: { SbMappingConfig: { killSwitchQrNudgingFlow: false } } },
  },
};
