import { MerchantDataSource } from './MerchantDataSource';

/** The merchant and store that flows work on and that every analytics event names. */
export const MerchantContext = MerchantDataSource;
