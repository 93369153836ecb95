import type { ComponentType } from 'react';
import { ButtonsPage } from './pages/ButtonsPage';
import { LayoutPage } from './pages/LayoutPage';
import { ModalsPage } from './pages/ModalsPage';
import { TextPage } from './pages/TextPage';
import { ThemePage } from './pages/ThemePage';

/** Every page by its address: "text" stands at /gallery/text. */
export const pages: Record<string, ComponentType> = {
  theme: ThemePage,
  text: TextPage,
  buttons: ButtonsPage,
  layout: LayoutPage,
  modals: ModalsPage,
};
