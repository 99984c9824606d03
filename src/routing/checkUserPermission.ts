import { UserContext } from '../context/UserContext';

export const checkUserPermission = (permission: string): boolean =>
  UserContext.getInstance().getRolePermissions().includes(permission);
