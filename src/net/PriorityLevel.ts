import { enumeration } from './enumeration';

export const PriorityLevel = enumeration({ LOW: 1, NORMAL: 2, HIGH: 3 });
