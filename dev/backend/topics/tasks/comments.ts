/*
 * Builds comment records and keeps one list of them per world, seeded on first access with a
 * comment for each LEAD task of that moment. Callers share that array, so an added comment shows
 * in later reads.
 */
import type { TaskComment } from '../../../../src/features/tasks/shared/taskRecords';
import { MANAGER } from '../../world/people';
import type { World } from '../../world/World';
import { state } from '../../world/World';

type Comment = TaskComment & { taskInstanceId: string };

export function newComment(world: World, taskInstanceId: string, userId: string, content: string): Comment {
  // The lookup comes before nextId, so an unknown user uses up no comment id.
  const { name: commenterName, role: commenterAgentType } = world.person(userId);
  return {
    commentId: world.nextId('CM'),
    taskInstanceId,
    content,
    commenterName,
    commenterAgentType,
    createdAt: Date.now(),
  };
}

/** Newest first. */
export const commentsOf = state((world) =>
  world.tasks
    .filter(({ taskType }) => taskType === 'LEAD')
    .map(({ taskInstanceId }) =>
      newComment(world, taskInstanceId, MANAGER, 'The owner is in the shop after 4 pm.'),
    ),
);
