/*
 * Answers the inventory screens: ownership audits, lost and found devices, lookups by code, and
 * the counts and lists of an agent or a team. The handlers read the one asset table of the world
 * through the helpers in assets.ts, so a change of state made here shows in the next count or
 * list. The audit paths and state changes work on the requesting agent, while the stock and team
 * paths take the agent from the query.
 */
import { failure, field, numberField, ok, textField } from '../../answers';
import type { Handler, Service } from '../../types';
import type { Person } from '../../world/people';
import type { Asset } from './assets';
import { assetOf, countsByType, describeAsset, heldBy } from './assets';

const PAGE_SIZE = 10;

/** Everybody whose number ends in 5 has stopped working. */
const isWorking = ({ phoneNumber }: Person): boolean => !phoneNumber.endsWith('5');

export const assetAnswers: Service = (world) => {
  // Filtered anew on each call, so a device drops out as soon as its audit is settled. A date
  // still in the future counts as due as well.
  const dueFor = (agentId: string) => heldBy(world, agentId).filter(({ auditDueBy }) => auditDueBy !== null);

  /** Changes the state of one of the agent's own devices, which settles its audit too. */
  const change =
    (from: Asset['status'], to: Asset['status']): Handler =>
    (request) => {
      const asset = assetOf(world, field(request, 'assetId'));
      // All three must hold: the requester is the holder, the type matches and the device is in
      // the starting state. A device in use at a store has a null holder and is therefore refused.
      if (
        asset.holderId !== request.agentId ||
        asset.assetType !== field(request, 'assetType') ||
        asset.status !== from
      ) {
        return failure(400, 'INVALID_ASSET_STATE', `You hold no such device in the state "${from}"`);
      }
      // A claim goes from "Assigned" to "Assigned", so clearing the audit date is its real effect.
      Object.assign(asset, { status: to, auditDueBy: null, updatedAt: Date.now() });
      return ok();
    };

  return {
    'GET apis/pelmgard/v1/ownership/claims/pending/summary': ({ agentId }) =>
      ok({
        eligibleForOwnershipClaim: dueFor(agentId).length > 0,
        ownershipClaimSummaries: countsByType(dueFor(agentId)),
      }),

    'POST apis/pelmgard/v1/ownership/claims/asset/list': (request) => {
      const start = Number(textField(request, 'pageContext'));
      const due = dueFor(request.agentId).filter(
        ({ assetType }) => assetType === field(request, 'assetType'),
      );
      // With twelve speakers due, start 0 gives ten and the context "10", and "10" gives the last
      // two and "20". A start past the end gives an empty list.
      return ok({
        assetDetails: due.slice(start, start + PAGE_SIZE).map((asset) => describeAsset(world, asset)),
        pageContext: String(start + PAGE_SIZE),
      });
    },

    'POST apis/pelmgard/v1/ownership/claims/claim': change('Assigned', 'Assigned'),
    'POST apis/pelmgard/v1/assets/markAsLost': change('Assigned', 'Lost'),
    'POST apis/pelmgard/v1/assets/markAsFound': change('Lost', 'Assigned'),

    'GET apis/pelmgard/v1/inventory/getAssetDetailByQr': ({ query }) =>
      ok(describeAsset(world, assetOf(world, query.qrString))),
    'POST apis/pelmgard/v2/inventory/getAssetDetailByQr': (request) =>
      ok(describeAsset(world, assetOf(world, field(request, 'scannerInput')))),

    'GET apis/pelmgard/v1/agent/asset/stats': ({ query }) => {
      const held = heldBy(world, query.agentId);
      return ok({ assetInfoDTOS: countsByType(held), totalElements: held.length });
    },

    'GET apis/pelmgard/v1/agent/asset/:assetType': (request) => {
      const held = heldBy(world, request.query.agentId).filter(
        ({ assetType }) => assetType === request.params.assetType,
      );
      // Here the offset counts rows to skip, from 0: offset 10 with size 10 gives rows 11 to 20.
      const offset = numberField(request, 'offset', 0);
      const assetStatusToCountMap: Record<string, number> = {};
      // Counts run over the whole holding of this type, not just the page that is returned.
      for (const { status } of held) {
        assetStatusToCountMap[status] = (assetStatusToCountMap[status] ?? 0) + 1;
      }
      return ok({
        assetDetailList: held
          .slice(offset, offset + numberField(request, 'size', PAGE_SIZE))
          .map((asset) => describeAsset(world, asset)),
        assetStatusToCountMap,
        totalElements: held.length,
      });
    },

    'GET apis/pelmgard/v1/agent/team/overview': ({ query }) => {
      const team = world.teamOf(query.agentId);
      const activeAgents = team.filter(isWorking).length;
      return ok({ activeAgents, inactiveAgents: team.length - activeAgents });
    },

    'GET apis/pelmgard/v1/agent/team/list': ({ query }) => {
      // Query values are text, so the flag is compared as "true" or "false"; without it nobody is
      // listed.
      const agentAssetSummaryList = world
        .teamOf(query.agentId)
        .filter((person) => String(isWorking(person)) === query.isActive)
        .map(({ userId, name, phoneNumber, role }) => ({
          agentId: userId,
          agentName: name,
          agentNumber: phoneNumber,
          agentType: role,
          deviceCount: heldBy(world, userId).length,
        }));
      // Sums just the people who passed the filter. The device counts include SIM cards and lost
      // devices.
      const totalAssets = agentAssetSummaryList.reduce((sum, { deviceCount }) => sum + deviceCount, 0);
      return ok({ agentAssetSummaryList, totalAssets });
    },
  };
};
