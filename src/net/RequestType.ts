import { enumeration } from './enumeration';

export const RequestType = enumeration({ DOWNLOAD: 'DOWNLOAD' });
