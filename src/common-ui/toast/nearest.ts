import { createContext, use } from 'react';
import type { ToastHost } from './types';

export const NearestToasts = createContext<ToastHost | undefined>(undefined);

/** The toasts of the nearest `ToastMessagesProvider`, or those that a toast stands among itself. */
export const useToasts = () => use(NearestToasts);
