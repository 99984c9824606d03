/*
 * Sends the two requests of a gate meeting to the SARNET service: one opens the meeting, the other
 * marks an attendance. The body goes out as given, and the caller judges the result.
 */
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { RestResult } from '../../../net/types';

/**
 * Both fields must be present as keys, though either may hold undefined.
 */
export interface MeetingPosition {
  lat: number | undefined;
  lon: number | undefined;
}

export interface MeetingStart {
  meetingLocation: MeetingPosition;
}

export interface MeetingAttendance {
  /** What the meeting's QR code says. */
  qrIntent: string;
  currentLocation: MeetingPosition;
}

export const MeetingNetworkHelper = {
  startGateMeeting: (body: MeetingStart): Promise<RestResult> =>
    NetworkApiService.post(`${ServicePrefixes.SARNET}/v1/meeting/start`, body),

  attendGateMeeting: (body: MeetingAttendance): Promise<RestResult> =>
    NetworkApiService.post(`${ServicePrefixes.SARNET}/v1/meeting/attend`, body),
};
