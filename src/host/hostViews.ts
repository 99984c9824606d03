import type { ComponentType } from 'react';
import { requireNativeComponent } from 'react-native';

const views = new Map<string, ComponentType<object>>();

/** Puts a component in the place of a view that the host would supply. */
export function registerHostView(name: string, view: ComponentType<object>): void {
  views.set(name, view);
}

export function hostView(name: string): ComponentType<object> {
  const known = views.get(name);
  if (known) {
    return known;
  }
  const view: ComponentType<object> = requireNativeComponent(name);
  views.set(name, view);
  return view;
}
