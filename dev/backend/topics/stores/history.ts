/*
 * Answers the requests for a store's tickets, orders, serving agents and filled form. Orders and
 * tickets are made up on each request from fixed tables and the world's devices, with dates
 * counted back from now. Agents come from the world's people by sector, and forms from the
 * feedback that formsTopic keeps, with sample answers as a fallback for one store.
 */
import { readRecord, readText } from '../../../../src/utils/read';
import { field, numberField, ok } from '../../answers';
import type { ServerRequest, Service } from '../../types';
import { MERCHANTS, STORES } from '../../world/sampleMerchants';
import { sectorAt } from '../../world/sectors';
import type { World } from '../../world/World';
import { feedbackOf } from '../forms/formsTopic';

const DAY = 86_400_000;

/**
 * The first entry of a row is the fulfillment status, the second the delivery state, which stays
 * undefined in rows of one.
 */
const ORDER_STATES = [
  ['IN_PROGRESS', 'OUT_FOR_DELIVERY'],
  ['CONFIRMED'],
  ['CREATED'],
  ['IN_PROGRESS', 'DELIVERY_FAILED'],
  ['FAILED'],
  ['CANCELLATION_REQUESTED'],
  ['IN_PROGRESS'],
];

/** One order for each device that stands in the store; the store with a speaker has two pages of them. */
function ordersOfStore(world: World, storeId: string): object[] {
  const devices = world.devices.filter((device) => device.storeId === storeId);
  // The sample store gets the seven rows twice, 14 orders in all, so the default page size of 10
  // splits them into 10 and 4. Each third order is for a card machine instead of a speaker.
  const orders =
    storeId === STORES.lakshmi
      ? [...ORDER_STATES, ...ORDER_STATES].map((states, index) => ({ states, isSpeaker: index % 3 !== 2 }))
      : devices.map(({ kind }) => ({ states: ['CONFIRMED'], isSpeaker: kind === 'SPEAKER' }));
  // Ids come from the position in the list, so they stay the same between requests and pages.
  // Orders lie 9 days apart, newest first: index 2 was updated 18 days ago.
  return orders.map(({ states: [fulfillmentStatus, currentDeliveryState], isSpeaker }, index) => ({
    entityId: `${storeId}-order-${index}`,
    fulfillmentId: `FF2406${storeId.slice(-4)}${7001 + index}`,
    fulfillmentStatus,
    currentDeliveryState,
    productType: isSpeaker ? 'DAZEZADI' : 'EDC',
    unitUpdatedAt: Date.now() - index * 9 * DAY,
  }));
}

/**
 * The index spreads the dates: the first ticket was opened 3 days ago and updated 1 day ago, the
 * second 23 and 19 days ago.
 */
const sampleTickets = () =>
  [
    ['Device', 'Speaker is silent', 'Open'],
    ['Settlement', 'Payment came late', 'Resolved'],
  ].map(([category, subject, status], index) => ({
    ticketId: 48211 - index * 907,
    category,
    subject,
    status,
    createdAt: Date.now() - (3 + index * 20) * DAY,
    updatedAt: Date.now() - (1 + index * 18) * DAY,
  }));

const sampleAnswers = [
  {
    field: 'cardShare',
    displayName: 'Share of customers who ask to pay by card',
    value: 'About one in five',
  },
  { field: 'hasMachine', displayName: 'Has a card machine of another provider', value: 'No' },
];

function servingAgents(world: World, { query }: ServerRequest): object[] {
  // The position comes as query text and has to be turned into numbers. If no sector is found
  // there, the filter below lets nobody through and the list is empty.
  const sector = sectorAt(world.sectors, {
    latitude: Number(query.latitude),
    longitude: Number(query.longitude),
  });
  return world.people
    .filter(({ sectorIds, status }) => sector && status === 'ACTIVE' && sectorIds.includes(sector.sectorId))
    .slice(0, 5)
    .map(({ name, role, phoneNumber }) => ({
      name,
      role,
      cta: { type: role === 'TSM' ? 'VIEW' : 'CALL', value: phoneNumber },
    }));
}

/** The pages below the store page. Only the store with a speaker has tickets and a filled form from the start. */
export const historyAnswers: Service = (world) => ({
  'POST apis/sarnet/v1/merchantDetails/mhdTicket/details': (request) =>
    ok({ tickets: field(request, 'merchantId') === MERCHANTS.lakshmi ? sampleTickets() : [] }),
  'POST apis/merchant-insights/v1/agent/fulfillments/list': (request) => {
    const orders = ordersOfStore(world, readText(request.body, 'filters.storeIds[0]'));
    const offset = numberField(request, 'offset', 0);
    // totalResults counts all orders rather than the page, so a caller can tell whether more
    // follow.
    return ok({
      results: orders.slice(offset, offset + numberField(request, 'size', 10)),
      totalResults: orders.length,
    });
  },
  'GET apis/sarnet/v1/merchantDetails/agents/servingLocation': (request) =>
    ok({ serviceableAgents: servingAgents(world, request) }),
  'POST apis/holvern/v2/flatMerchantStoreFeedback': (request) => {
    const storeId = readText(request.body, 'merchant.storeId');
    // The search runs from the end, so the form added last wins when a store has several of the
    // same type.
    const filled = feedbackOf(world).findLast(
      ({ formType, merchant }) =>
        formType === field(request, 'formType') && readText(merchant, 'storeId') === storeId,
    );
    // Saved answers carry no separate label, so the name serves as both. Values that are not text
    // are written as JSON, for example ["a","b"].
    const given = Object.entries(readRecord(filled, 'userResponse')).map(([name, value]) => ({
      field: name,
      displayName: name,
      value: typeof value === 'string' ? value : JSON.stringify(value),
    }));
    const rows = filled ? given : sampleAnswers;
    // A form that was really filled in takes precedence over the sample answers, even for the
    // sample store. Other stores without a form get false and an empty list.
    const existingFeedbackPresent = filled !== undefined || storeId === STORES.lakshmi;
    return ok({ existingFeedbackPresent, feedbackQuestionResponses: existingFeedbackPresent ? rows : [] });
  },
});
