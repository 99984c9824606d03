/*
 * Holds the one host in use; setting another disposes the old one's network, and asking before any
 * is set throws.
 */
import type { HostState } from './HostState';

let host: HostState | undefined;

export function currentHost(): HostState {
  if (!host) {
    throw new Error('No stand-in host is installed');
  }
  return host;
}

export function setCurrentHost(next: HostState): void {
  host?.network.dispose();
  host = next;
}
