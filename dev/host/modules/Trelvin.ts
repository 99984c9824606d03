/*
 * Answers as if Trelvin were installed and ready, with fixed training counts: two courses pending,
 * none of them mandatory.
 */
import type { Trelvin as Binding } from '../../../src/host/Trelvin';

export const Trelvin = (): typeof Binding => ({
  init: async () => true,
  openTrelvin() {},
  isTrelvinInstalled: async () => true,
  openTrainingCourse() {},
  getTrainingStatus: async () => ({
    allPendingCourseCount: 2,
    mandatoryPendingCourseCount: 0,
    isFromCache: false,
  }),
});
