import { ServerTimeModule } from '../host/ServerTimeModule';

class ServerClock {
  private offset = 0;

  /** Never fails: without an answer the offset stays as it was. */
  async syncServerDateToAppDate(): Promise<void> {
    try {
      const serverTime: unknown = await ServerTimeModule.getServerTime();
      if (typeof serverTime === 'number' && Number.isFinite(serverTime)) {
        this.offset = serverTime - Date.now();
      }
    } catch {
      // The clock keeps the last known offset.
    }
  }

  getAppDate(): Date {
    return new Date(Date.now() + this.offset);
  }
}

/** "Now" of the app: the device clock, corrected by the server's. */
export const AppServerTime = new ServerClock();
