import { hostModule } from './hostModule';

interface TaskModule {
  /** Id of the signed-in agent; may be empty. */
  getCurrentUser(): Promise<string>;
  loginTask(userId: string): Promise<unknown>;
  /** Ends the session; what shows afterwards is the host's. "" when no profile was fetched. */
  logoutTask(agentId: string): void;
}

export const Task = hostModule<TaskModule>('Task');
