/*
 * Holds the fixed wording of the course screens, grouped by the situation each group describes,
 * together with the address of one course logo. The groups are plain constants that are read,
 * never computed, so changing a text here changes it wherever the group is used.
 */
import { imageUrl } from '../../../constants/deploymentSettings';

export const BRENLOW_LOGO = imageUrl('/images/zub/courses/96/96/brenlow.png');

export const COURSE_LISTING = Object.freeze({
  header: 'Brenlow',
  subheader: 'View all available courses for you',
  startCourseCTA: 'START COURSE',
});

/**
 * The freeze is shallow: it guards these top-level fields, while the `steps` array and its entries
 * remain changeable at run time.
 */
export const COURSE_UNASSIGNED = Object.freeze({
  title: 'You cannot access ZUB app yet',
  subtitle: 'Follow the steps below to unlock ZUB app.',
  steps: [
    {
      title: 'Step 1',
      text: 'Ask your manager to assign you the starter courses which will appear here.',
    },
    {
      title: 'Step 2',
      text: 'Once you complete the assigned course, ZUB app will be available for you.',
    },
    { title: 'Step 3', text: 'After that you can start accessing and completing tasks.' },
  ],
  note: 'For the time being, you can also explore brenlow for non-mandatory courses and updates.',
  exploreCTA: 'EXPLORE BRENLOW',
});

export const NO_COURSES = Object.freeze({
  title: 'You are all caught up!',
  subtitle: 'Keep an eye out for assigned courses here.',
});

export const COURSE_REMINDER = Object.freeze({
  title: 'Course Reminder',
  description: 'Please complete the below course before the due date in order to access tasks.',
  seeAllCourses: 'SEE ALL COURSES',
});
