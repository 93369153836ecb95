import type { ComponentType } from 'react';
import { ButtonsPage } from './pages/ButtonsPage';
import { DatesPage } from './pages/DatesPage';
import { IconsPage } from './pages/IconsPage';
import { InputsPage } from './pages/InputsPage';
import { LayoutPage } from './pages/LayoutPage';
import { ModalsPage } from './pages/ModalsPage';
import { PickersPage } from './pages/PickersPage';
import { SettingsPage } from './pages/SettingsPage';
import { TextPage } from './pages/TextPage';
import { ThemePage } from './pages/ThemePage';

/** Every page by its address: "text" stands at /gallery/text. */
export const pages: Record<string, ComponentType> = {
  theme: ThemePage,
  text: TextPage,
  buttons: ButtonsPage,
  layout: LayoutPage,
  modals: ModalsPage,
  icons: IconsPage,
  settings: SettingsPage,
  inputs: InputsPage,
  pickers: PickersPage,
  dates: DatesPage,
};
