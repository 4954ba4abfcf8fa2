import { useSelector } from 'react-redux';
import { loggerActions, loggerSelectors, store, storeLogger } from '@/core';

const { log, warn, error } = storeLogger;
const ways = { log, warn, error };

/** Keeps a record in the application's own log. */
export const useCreateLogger = () => ways;

/** What the log holds. */
export const useLoggersList = () => ({ loggers: useSelector(loggerSelectors.selectLoggers) ?? [] });

const clear = { clearAll: () => void store.dispatch(loggerActions.clearAll()) };
export const useClearAllLoggers = () => clear;
