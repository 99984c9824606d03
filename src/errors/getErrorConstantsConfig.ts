import { AppContext } from '../context/AppContext';

/** The error texts in force: the built-in ones with the remote ones merged over them. */
export const getErrorConstantsConfig = () => AppContext.getInstance().getErrorConstants();
