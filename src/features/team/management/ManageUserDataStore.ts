/*
 * Remembers the record of one user for the views that need it, and reads such records into flat
 * fields. The record is stored whole, and readTeamMember picks out what is shown.
 */
import { agentStore } from '../../../utils/agentStore';
import type { UnknownRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { capitalize } from '../../../utils/text';

/** A user as the agent service describes them; the fields that nobody reads travel with the record. */
export type TeamMemberRecord = UnknownRecord;

/**
 * The shown role falls back to agentType when role is empty, while `role` itself then stays empty.
 * Managers are nested: the outer hierarchy is the direct one, and the hierarchy inside it is one
 * level up.
 */
export const readTeamMember = (record: unknown) => ({
  userId: readText(record, 'userId'),
  name: readText(record, 'name'),
  role: readText(record, 'role'),
  shownRole: capitalize(readText(record, 'role') || readText(record, 'agentType')),
  profileImageUrl: readText(record, 'profileImageUrl'),
  directManager: readText(record, 'agentHierarchy.name'),
  skipManager: readText(record, 'agentHierarchy.hierarchy.name'),
});

export type TeamMember = ReturnType<typeof readTeamMember>;

const NOBODY = { name: '', role: '', userId: '' };
/**
 * The same object serves at the start and after each clearing, so whoever receives it must not
 * alter it.
 */
const NO_USER: TeamMemberRecord = { ...NOBODY, manager: NOBODY, skipLevelManager: NOBODY };

/** The user who was opened last. */
export class ManageUserDataStore {
  static readonly getInstance = agentStore(() => new ManageUserDataStore());

  private userDetails = NO_USER;

  getUserDetails(): TeamMemberRecord {
    return this.userDetails;
  }

  setUserDetails(userDetails: TeamMemberRecord): void {
    this.userDetails = userDetails;
  }

  clearUserDetails(): void {
    this.userDetails = NO_USER;
  }
}
