import { SlidingModal } from '../../../components/modals/SlidingModal';
import { TrackingConsentPage } from './TrackingConsentPage';

interface AgentTrackingConsentProps {
  isVisible: boolean;
  onAcceptAndProceed: () => void;
}

/** Asks for consent to live tracking. Only consent leads on. */
export const AgentTrackingConsent = ({ isVisible, onAcceptAndProceed }: AgentTrackingConsentProps) => (
  <SlidingModal isVisible={isVisible}>
    {() => <TrackingConsentPage onAcceptAndProceed={onAcceptAndProceed} />}
  </SlidingModal>
);
