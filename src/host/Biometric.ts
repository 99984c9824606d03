import { hostModule } from './hostModule';

interface BiometricModule {
  authenticate(): void;
}

export const Biometric = hostModule<BiometricModule>('Biometric');
