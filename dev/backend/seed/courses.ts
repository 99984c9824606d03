const course = (id: number, courseName: string, description: string, mandatory: boolean) => ({
  courseId: `course-${id}`,
  courseName,
  description,
  mandatory,
  mandatoryDays: mandatory ? 7 : 0,
  moduleId: `module-${id}`,
  broadcastId: `broadcast-${id}`,
});

export const courses = [
  course(1, 'Placing a QR code', 'Where customers see it, and where it stays dry.', false),
  course(2, 'Speaker set-up', 'Charging, SIM card and the first test payment.', false),
];
