import { configureStore, createListenerMiddleware } from '@reduxjs/toolkit';
import { useDispatch, useSelector } from 'react-redux';
import { setEngineLanguage } from '@/core/i18n/engine';
import { storage } from '@/core/platform/storage';
import { setLanguage } from './languageSlice';
import { type RootState, rootReducer } from './rootReducer';

const listeners = createListenerMiddleware<RootState>();

listeners.startListening({
  actionCreator: setLanguage,
  effect: async ({ payload }) => {
    setEngineLanguage(payload);
    // If it cannot be stored, the choice lasts until the app closes.
    await storage.setValue('APP_LANGUAGE', payload).catch(() => {});
  },
});

export const store = configureStore({
  reducer: rootReducer,
  middleware: (defaults) => defaults().prepend(listeners.middleware),
});

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();
