/*
 * Serves a merchant-facing list of two sample courses, with a fixed sign-on token and counts. The
 * list is kept as state of the world, and the assigned count is its length, so the two agree.
 */
import { ok } from '../../answers';
import type { Topic } from '../../types';
import { state } from '../../world/World';

const course = (id: number, courseName: string, description: string, daysLeft: number) => ({
  courseId: `course-${id}`,
  courseName,
  description,
  mandatory: false,
  mandatoryDays: daysLeft,
  moduleId: `module-${id}`,
  broadcastId: `broadcast-${id}`,
});

export const coursesOf = state(() => [
  course(1, 'Placing a QR code', 'Where customers see it, and where it stays dry.', 14),
  course(2, 'Speaker set-up', 'Charging, SIM card and the first test payment.', 30),
]);

/**
 * Builds the nested setting that holds the feature flag. The topic has it on by default, and its
 * switch supplies the same shape with the flag off.
 */
const listedInApp = (trelvinCourseListingFeatureFlag: boolean) => ({
  Trelvin: { trelvinCourseListing: { trelvinCourseListingFeatureFlag } },
});

export const coursesTopic: Topic = {
  answers: (world) => ({
    'GET apis/sarnet/v1/learningManagement/user/generateSsoToken': () => ok({ token: 'course-token' }),
    'GET apis/sarnet/v1/sarnetLms/userCourse/userTrelvinCourse': () =>
      ok({
        userKycCourseStatus: 'COMPLETED',
        userMandatoryDueCourseCount: 0,
        userMandatoryCourseCount: 0,
        userAssignedCourseCount: coursesOf(world).length,
        userCourses: coursesOf(world),
      }),
  }),
  settings: listedInApp(true),
  switches: { "Courses in the host's own list": listedInApp(false) },
};
