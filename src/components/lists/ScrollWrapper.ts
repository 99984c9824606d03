import styled from 'styled-components/native';

/** A horizontal strip that comes to rest soon after a fling. */
export const ScrollWrapper = styled.ScrollView.attrs({
  horizontal: true,
  decelerationRate: 'fast',
  scrollEventThrottle: 200,
})``;
