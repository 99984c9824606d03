/** Names of elements that test tools look for. */
export const TestIds = Object.freeze({
  CUSTOM_DROP_DOWN: 'CUSTOM_DROP_DOWN',
  MODAL_WRAPPER: 'MODAL_WRAPPER',
  COMMENTS_INPUT: 'COMMENTS_INPUT',
  TURNMOSS_BUTTON: 'TURNMOSS_BUTTON',
});
