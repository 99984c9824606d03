import { hostModule } from './hostModule';

interface KycTimerModule {
  /** Whole milliseconds; starts anew when it already runs. */
  startKycTimer(ms: number): void;
  stopKycTimer(): void;
  /** Milliseconds; 0 or less = over or never started. */
  getTimeLeft(): Promise<number>;
}

export const KycTimer = hostModule<KycTimerModule>('KycTimer');
