import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { createRef } from 'react';

/** The one navigation container; empty until the app frame has mounted it. */
export const navigationRef = createRef<NavigationContainerRef<ParamListBase>>();

/** Turns true when the container first reports ready and stays so for the process. */
export const isReadyRef = { current: false };

/** Name of the focused route, tabs included; none before the container is there. */
export const currentScene = (): string | undefined => navigationRef.current?.getCurrentRoute()?.name;
