/*
 * Turns untyped server and configuration records into the typed rows of the details form. Each
 * reader takes one record and picks its fields by name, so the provider can map it over a list.
 */
import { getObjectValue } from '../../../../utils/object';
import { readFlag, readText } from '../../../../utils/read';

export interface AgentRole {
  agentType: string;
  displayName: string;
  managerRequired: boolean;
  payeeManagerRequired: boolean;
}

export interface EducationQualification {
  qualification: string;
  displayName: string;
}

export interface EligibleManager {
  /** Goes back to the server as it came. */
  agentId: unknown;
  name: string;
  agentType: string;
  phoneNumber: string;
}

export const readRole = (record: unknown): AgentRole => ({
  agentType: readText(record, 'agentType'),
  displayName: readText(record, 'displayName'),
  managerRequired: readFlag(record, 'managerRequired'),
  payeeManagerRequired: readFlag(record, 'payeeManagerRequired'),
});

export const readQualification = (record: unknown): EducationQualification => ({
  qualification: readText(record, 'qualification'),
  displayName: readText(record, 'displayName'),
});

/**
 * A null id becomes undefined, the one value the form takes as "no manager"; 0 or an empty string
 * passes through unchanged.
 */
export const readManager = (record: unknown): EligibleManager => ({
  agentId: getObjectValue(record, 'agentId') ?? undefined,
  name: readText(record, 'name'),
  agentType: readText(record, 'agentType'),
  phoneNumber: readText(record, 'phoneNumber'),
});
