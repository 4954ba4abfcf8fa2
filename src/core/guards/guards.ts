import { showAlert } from '@/platform/alert';
import { logger } from '../logger/logger';
import { authSelectors, type AuthRoot } from '../session/authSlice';
import { store } from '../store/store';
import { hasPermissionModule } from './hasPermissionModule';

export interface CanActivate {
  canActivate(): boolean;
}
export interface CanActivateChild {
  canActivateChild(): boolean;
}

// What a route may be asked besides. None has conditions yet.
export type CanDeactivate = object;
export type CanLoad = object;
export type Resolve = object;

// A navigator asks its guards for each route and leaves out a route that one of them refuses.

export class AlwaysAuthGuard implements CanActivate {
  canActivate() {
    return true;
  }
}

export class AlwaysAuthChildrenGuard implements CanActivateChild {
  canActivateChild() {
    logger.log('AlwaysAuthChildrenGuard');
    return true;
  }
}

export class OnlyLoggedInUsersGuard implements CanActivate {
  constructor(private readonly userService: { isLoggedIn: boolean }) {}

  canActivate() {
    logger.log('OnlyLoggedInUsers');
    if (this.userService.isLoggedIn) return true;
    showAlert("You don't have permission to view this screen");
    return false;
  }
}

/** Lets through what the signed-in member's permissions allow. */
export class AuthModuleGuard implements CanActivateChild {
  constructor(
    private readonly module: string,
    private readonly action: string,
  ) {}

  canActivateChild() {
    const permissions = authSelectors.getPermissionModule(store.getState<AuthRoot>());
    return hasPermissionModule(permissions, this.module, this.action);
  }
}
