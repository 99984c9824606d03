/*
 * Runs the handover of devices between agents, from a request to its approval or rejection. The
 * receiver opens a request, adds devices that the other side holds and submits it; the holder then
 * decides. A request moves from OPEN to PENDING and on to APPROVED or REJECTED, and each changing
 * step is refused in any other state. Devices change hands only on approval, which writes to the
 * shared asset table.
 */
import { readList } from '../../../../src/utils/read';
import { failure, field, notFound, numberField, ok, Refusal, textField } from '../../answers';
import type { Handler, OutsideEvent, ServerAnswer, ServerRequest, Service } from '../../types';
import { AGENT, MANAGER, TEAM_LEAD } from '../../world/people';
import { state, type World } from '../../world/World';
import { assetOf, DAY_MS, maskedAssetId } from './assets';

/**
 * "From" is the agent who holds the devices and "to" the one who receives them, whoever looks at
 * the request. The ids are fixed once the request leaves OPEN, because only then can assets be
 * added or removed.
 */
export interface Transfer {
  transferRequestId: string;
  assetType: string;
  fromEntityId: string;
  toEntityId: string;
  assetIds: string[];
  createdAt: number;
  state: 'OPEN' | 'PENDING' | 'APPROVED' | 'REJECTED' | 'EXPIRED';
}

/**
 * The final states. The history shows just these, and the seeded requests cycle through them.
 */
const PAST = ['APPROVED', 'REJECTED', 'EXPIRED'] as const;

/** The two requests that wait for the agent's decision. */
export const TRANSFERS = { fromTeamLead: 'TR90000001', fromManager: 'TR90000002' };

export const transfersOf = state((world): Transfer[] => {
  // The agent is the holder here, so both requests appear as received. They were made two hours
  // ago, a twelfth of a day.
  const waiting = (transferRequestId: string, toEntityId: string, assetIds: string[]): Transfer => ({
    transferRequestId,
    assetType: 'TONQUIL',
    fromEntityId: AGENT,
    toEntityId,
    assetIds,
    createdAt: Date.now() - DAY_MS / 12,
    state: 'PENDING',
  });
  // One finished request for each other person. Index 0 gives TR80000101 for TQ1000000101, a day
  // old and APPROVED; index 1 is REJECTED, index 2 EXPIRED and index 3 APPROVED again.
  const past = world.people
    .filter(({ userId }) => userId !== AGENT)
    .map(
      ({ userId }, index): Transfer => ({
        transferRequestId: `TR80000${101 + index}`,
        assetType: 'TONQUIL',
        fromEntityId: userId,
        toEntityId: AGENT,
        assetIds: [`TQ1000000${101 + index}`],
        createdAt: Date.now() - (index + 1) * DAY_MS,
        state: PAST[index % PAST.length] ?? 'APPROVED',
      }),
    );
  return [
    waiting(TRANSFERS.fromTeamLead, TEAM_LEAD, ['TQ1000000119', 'TQ1000000120']),
    waiting(TRANSFERS.fromManager, MANAGER, ['TQ1000000121']),
    ...past,
  ];
});

const approve = (world: World, transfer: Transfer): void => {
  transfer.state = 'APPROVED';
  for (const assetId of transfer.assetIds) {
    // Object.assign runs the asset's holderId setter, which updates the record behind it.
    // Replacing the asset with a copy would lose that link. An audit that was due for the old
    // holder ends here.
    Object.assign(assetOf(world, assetId), {
      holderId: transfer.toEntityId,
      auditDueBy: null,
      updatedAt: Date.now(),
    });
  }
};

/** The colleague's side of the request that was sent last. */
export const approveSentRequest: OutsideEvent = (world) => {
  const seeded: string[] = Object.values(TRANSFERS);
  // The seeded requests wait for the agent's own decision, so they are left out. New requests are
  // appended, so the last match is the latest one; with none pending nothing happens.
  const transfer = transfersOf(world).findLast(
    (known) => known.state === 'PENDING' && !seeded.includes(known.transferRequestId),
  );
  if (!transfer) return undefined;
  approve(world, transfer);
  return `${world.person(transfer.fromEntityId).name} has handed the devices over`;
};

/** This service puts its payload under `response`. */
const respond = (response?: unknown): ServerAnswer => ({ status: 200, body: { success: true, response } });

const refuse = (message: string): ServerAnswer => failure(400, 'TRANSFER_REFUSED', message);

export const transferAnswers: Service = (world) => {
  // Takes `state` out of the record and returns it under the longer name, so the answer has no
  // `state` key.
  const describe = ({ state: currentTransferRequestState, ...transfer }: Transfer) => ({
    ...transfer,
    currentTransferRequestState,
    fromEntityName: world.person(transfer.fromEntityId).name,
    toEntityName: world.person(transfer.toEntityId).name,
    maskedAssetIdObjList: transfer.assetIds.map((assetId) => ({
      assetId,
      maskedAssetId: maskedAssetId(assetId),
    })),
  });

  const involving = (agentId: string) =>
    transfersOf(world).filter(({ fromEntityId, toEntityId }) => [fromEntityId, toEntityId].includes(agentId));

  // Searches only the agent's own requests, so one between two other people is answered like an
  // unknown id.
  const find = (agentId: string, requestId: unknown): Transfer => {
    const transfer = involving(agentId).find(({ transferRequestId }) => transferRequestId === requestId);
    if (!transfer) throw new Refusal(notFound('Transfer request'));
    return transfer;
  };

  // Wraps a step so that it runs only for a request the agent takes part in and that is in the
  // expected state. The step itself need not check either.
  const whileIn =
    (
      expected: Transfer['state'],
      step: (transfer: Transfer, request: ServerRequest) => ServerAnswer,
    ): Handler =>
    (request) => {
      const transfer = find(request.agentId, field(request, 'transferRequestId'));
      return transfer.state === expected
        ? step(transfer, request)
        : refuse('This request can no longer be changed');
    };

  // Reads just the first id of the list. An unknown id ends the request with status 404.
  const namedAsset = (request: ServerRequest) => assetOf(world, readList(request.body, 'assetIds')[0]);

  return {
    'GET apis/sarnet/v1/user': ({ query }) => {
      const person = world.people.find(({ phoneNumber }) => phoneNumber === query.searchValue);
      return person ? ok({ agentId: person.userId }) : notFound('Agent');
    },

    'POST apis/pelmgard/v1/zub/transfer/init': (request) => {
      const fromEntityId = world.person(field(request, 'fromEntityId')).userId;
      if (fromEntityId === request.agentId) return refuse('You cannot receive devices from yourself');
      const transferRequestId = world.nextId('TR7000');
      // Starts without devices and stays out of the pending list and the history until it is
      // submitted.
      transfersOf(world).push({
        transferRequestId,
        assetType: textField(request, 'assetType'),
        fromEntityId,
        toEntityId: request.agentId,
        assetIds: [],
        createdAt: Date.now(),
        state: 'OPEN',
      });
      return respond({ transferRequestId });
    },

    'POST apis/pelmgard/v1/zub/transfer/add-asset': whileIn('OPEN', (transfer, request) => {
      const { assetId, assetType, holderId } = namedAsset(request);
      if (transfer.assetIds.includes(assetId)) return refuse('This device has been added already');
      // A device of another holder or type is answered with status 200 and `success: false`,
      // unlike the refusals with status 400.
      if (holderId !== transfer.fromEntityId || assetType !== transfer.assetType) {
        return { status: 200, body: { success: false } };
      }
      transfer.assetIds.push(assetId);
      return respond();
    }),

    'POST apis/pelmgard/v1/zub/transfer/remove-asset': whileIn('OPEN', (transfer, request) => {
      transfer.assetIds = transfer.assetIds.filter((assetId) => assetId !== namedAsset(request).assetId);
      return respond();
    }),

    'POST apis/pelmgard/v1/zub/transfer/submit': whileIn('OPEN', (transfer) => {
      transfer.state = 'PENDING';
      return respond(describe(transfer));
    }),

    'POST apis/pelmgard/v1/zub/transfer/approve': whileIn('PENDING', (transfer, { agentId }) => {
      // Both sides get past `find`, so this check is what keeps the receiver from approving their
      // own request.
      if (agentId !== transfer.fromEntityId) return refuse('Only the holder can accept a request');
      approve(world, transfer);
      return respond();
    }),

    'POST apis/pelmgard/v1/zub/transfer/reject': whileIn('PENDING', (transfer) => {
      transfer.state = 'REJECTED';
      return respond();
    }),

    'GET apis/pelmgard/v1/zub/transfer/fetch/pending': ({ agentId }) => {
      const pending = involving(agentId).filter((transfer) => transfer.state === 'PENDING');
      // The agent has received the requests in which they are the holder and has sent those in
      // which they are the receiver.
      return respond({
        receivedTransferRequests: pending
          .filter(({ fromEntityId }) => fromEntityId === agentId)
          .map(describe),
        sentTransferRequests: pending.filter(({ toEntityId }) => toEntityId === agentId).map(describe),
      });
    },

    'GET apis/pelmgard/v1/zub/transfer/fetch/:id': ({ agentId, params }) =>
      respond(describe(find(agentId, params.id))),

    // `offset` and `size` are the first and the last row, counted from 1.
    'POST apis/pelmgard/v1/zub/transfer/fetch': (request) => {
      const past = involving(request.agentId)
        .filter((transfer) => PAST.some((ending) => ending === transfer.state))
        .sort((one, other) => other.createdAt - one.createdAt);
      // Offset 11 and size 20 become slice(10, 20), which is rows 11 to 20. The total counts the
      // whole history.
      const rows = past.slice(
        Math.max(numberField(request, 'offset', 1) - 1, 0),
        numberField(request, 'size', 10),
      );
      return respond({ transferRequestDetailsList: rows.map(describe), totalElements: past.length });
    },
  };
};
