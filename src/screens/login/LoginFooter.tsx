import { Button, ButtonTypes } from '../../uikit/buttons/Button';
import { Loader } from '../../uikit/status/Loader';
import { Footer } from './loginStyles';

interface LoginFooterProps {
  text: string;
  isLoading: boolean;
  disabled: boolean;
  onPress: () => void;
}

export const LoginFooter = ({ text, isLoading, disabled, onPress }: LoginFooterProps) => (
  <Footer>
    {isLoading ? (
      <Loader zeroPadding />
    ) : (
      <Button text={text} type={ButtonTypes.primary} disabled={disabled} onPress={onPress} />
    )}
  </Footer>
);
