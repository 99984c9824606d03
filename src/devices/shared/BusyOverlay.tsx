import styled from 'styled-components/native';
import { Loader } from '../../uikit/status/Loader';

const Cover = styled.View`
  position: absolute;
  top: 0;
  right: 0;
  bottom: 0;
  left: 0;
  pointer-events: none;
`;

/** A large spinner over what its parent shows, which stays within reach. */
export const BusyOverlay = ({ isBusy }: { isBusy: boolean }) =>
  isBusy ? (
    <Cover>
      <Loader />
    </Cover>
  ) : null;
