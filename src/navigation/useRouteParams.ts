import { useRoute } from '@react-navigation/native';

/** The params of the route or tab on which the caller is drawn, for a part that is not handed them. */
export const useRouteParams = (): object => useRoute().params ?? {};
