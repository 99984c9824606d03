/*
 * Corrects a store's address in steps: the eligibility answer says whether an update is allowed,
 * init opens a work flow and returns the present address with the fields that may change, and the
 * final PUT writes the new values. The open work flows are kept for each world as a map from work
 * flow id to store id, which ties the PUT to the store its init was made for.
 */
import { isRecord } from '../../../../src/utils/object';
import { readText } from '../../../../src/utils/read';
import { failure, field, numberField, ok, textField } from '../../answers';
import type { Topic } from '../../types';
import { STORES } from '../../world/sampleMerchants';
import { state } from '../../world/World';

const UPDATE = 'apis/merchant-onboarding/v1/address/merchant/:merchantId/store/:storeId/update';

/**
 * The part of the address that can change without moving the store; pinCode, city and state are
 * added only in the longer list.
 */
const WRITTEN_FIELDS = ['building', 'landmark', 'street'] as const;
const ALL_FIELDS = [...WRITTEN_FIELDS, 'pinCode', 'city', 'state'] as const;

/** One store cannot be moved, so that its form opens without the map. */
const editableFieldsOf = (storeId: string) => (storeId === STORES.chai ? WRITTEN_FIELDS : ALL_FIELDS);

/** The store of each open work flow, by its id. */
const workFlowsOf = state(() => new Map<string, string>());

/** Corrections of a store's address. */
export const addressTopic: Topic = {
  answers: (world) => ({
    [`GET ${UPDATE}/eligibility`]: ({ params }) => {
      const isAllowed = world.store(params.storeId).storeId !== STORES.lakshmiFar;
      return ok({
        workflowAllowed: true,
        addressUpdateAllowed: isAllowed,
        ineligibilityReason: isAllowed
          ? undefined
          : 'This store takes its payments far from where it was signed up',
      });
    },
    [`POST ${UPDATE}/init`]: ({ params }) => {
      const { storeId, address, place } = world.store(params.storeId);
      const workflowId = world.nextId('ADDRESS');
      workFlowsOf(world).set(workflowId, storeId);
      // All six names are sent, with an empty string for a value the store does not have. The map
      // centre and both locations are the same place, so they lie at distance zero from each
      // other.
      return ok({
        workflowId,
        address: Object.fromEntries(ALL_FIELDS.map((name) => [name, address[name] ?? ''])),
        editableFields: editableFieldsOf(storeId),
        mapCenter: place,
        radialDistanceInMts: 175,
        mapRadius: 100,
        onboardingLocation: place,
        transactionLocation: place,
      });
    },
    [`PUT ${UPDATE}`]: (request) => {
      const store = world.store(request.params.storeId);
      const workflowId = textField(request, 'workflowId');
      const address = field(request, 'address');
      // An unknown or already used id yields undefined, which matches no store, and an id opened
      // for another store fails as well. The check comes before the delete, so a refused request
      // leaves the work flow open for another try.
      if (workFlowsOf(world).get(workflowId) !== store.storeId || !isRecord(address)) {
        return failure(400, 'INVALID_WORKFLOW', 'This address update is not open');
      }
      // A work flow serves one update; the next one needs a new init.
      workFlowsOf(world).delete(workflowId);
      // Only editable names are read from the request. If a city is sent for STORES.chai, it is
      // ignored, and the spread below keeps the old one.
      const changes = editableFieldsOf(store.storeId).map((name) => [name, readText(address, name)]);
      store.address = { ...store.address, ...Object.fromEntries(changes) };
      store.place = {
        latitude: numberField(request, 'latitude', store.place.latitude),
        longitude: numberField(request, 'longitude', store.place.longitude),
      };
      return ok();
    },
  }),
  switches: { 'Address correction with a map': { ServiceConfig: { enableAddressFramework: true } } },
};
