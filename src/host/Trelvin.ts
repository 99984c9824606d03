/*
 * Binds the host's `Trelvin` module: a token is passed to set it up, to open a course and to read
 * the training status.
 */
import { hostModule } from './hostModule';

export interface TrainingStatus {
  allPendingCourseCount: number;
  mandatoryPendingCourseCount: number;
  isFromCache: boolean;
  /**
   * The fields from here on are optional and untyped, so narrow them before use.
   */
  lastAPISuccessUpdatedEpochTimeStamp?: unknown;
  isCached?: unknown;
  lastDateTimeOfCache?: unknown;
  statusCode?: unknown;
}

interface TrelvinModule {
  /** false or rejected: the token is no good. */
  init(token: string): Promise<boolean>;
  openTrelvin(): void;
  isTrelvinInstalled(): Promise<boolean>;
  openTrainingCourse(token: string, moduleId: string, broadcastId: string): void;
  getTrainingStatus(token: string): Promise<TrainingStatus>;
}

export const Trelvin = hostModule<TrelvinModule>('Trelvin');
