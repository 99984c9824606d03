/**
 * Builds the sample courses. One number gives all three ids, so 2 becomes `course-2`, `module-2`
 * and `broadcast-2`; keep the numbers distinct.
 */
const course = (id: number, courseName: string, description: string, daysLeft: number) => ({
  courseId: `course-${id}`,
  courseName,
  description,
  mandatory: false,
  mandatoryDays: daysLeft,
  moduleId: `module-${id}`,
  broadcastId: `broadcast-${id}`,
});

export const courses = [
  course(1, 'Placing a QR code', 'Where customers see it, and where it stays dry.', 14),
  course(2, 'Speaker set-up', 'Charging, SIM card and the first test payment.', 30),
];
