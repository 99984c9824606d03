import type { NavigationContainerRef, ParamListBase } from '@react-navigation/native';
import { createRef } from 'react';

/** The one navigation container; empty until the app frame has mounted it. */
export const navigationRef = createRef<NavigationContainerRef<ParamListBase>>();

/** Turns true when the container first reports ready and stays so for the process. */
export const isReadyRef = { current: false };
