import styled from 'styled-components/native';
import { useAnnouncement } from '../../uikit/hooks/useAnnouncement';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';

type BoxState = 'empty' | 'filled' | 'wrong';

const Row = styled.View`
  flex-direction: row;
  gap: ${Spacing.S8}px;
`;

const Box = styled.View<{ $state: BoxState }>`
  height: ${Spacing.S56}px;
  width: ${Spacing.S40}px;
  align-items: center;
  justify-content: center;
  border-radius: ${Spacing.S4}px;
  border-width: ${({ $state }) => ($state === 'empty' ? 1 : 2)}px;
  border-color: ${({ $state, theme }) =>
    ({ empty: theme.color.main.medium, filled: theme.color.main.secondary, wrong: theme.color.tag.error })[
      $state
    ]};
`;

const Digit = styled(Body.XL().Bold)`
  font-size: ${({ theme }) => theme.n24}px;
  color: ${Color.Text.dark};
`;

const ErrorLine = styled(Body.S().Regular)`
  margin-top: ${Spacing.S8}px;
  color: ${Color.Tag.error};
`;

export interface OtpTextInputsProps {
  otp?: string;
  otpLength: number;
  error?: string;
}

const boxState = (digit: string, error: string | undefined): BoxState => {
  if (error) {
    return 'wrong';
  }
  return digit ? 'filled' : 'empty';
};

/** A box for each digit of a passcode. What is typed is read out by the text field that lies over them. */
export const OtpTextInputs = ({ otp = '', otpLength, error }: OtpTextInputsProps) => {
  useAnnouncement(error);
  return (
    <>
      <Row aria-hidden>
        {Array.from({ length: otpLength }, (_, place) => {
          const digit = otp.charAt(place);
          return (
            // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place
            <Box key={place} $state={boxState(digit, error)}>
              <Digit>{digit}</Digit>
            </Box>
          );
        })}
      </Row>
      {error ? <ErrorLine role="alert">{error}</ErrorLine> : null}
    </>
  );
};
