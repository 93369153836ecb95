import type { ComponentType } from 'react';
import { AvatarsPage } from './pages/AvatarsPage';
import { ButtonsPage } from './pages/ButtonsPage';
import { CardsPage } from './pages/CardsPage';
import { ChartsPage } from './pages/ChartsPage';
import { ChatsPage } from './pages/ChatsPage';
import { DatesPage } from './pages/DatesPage';
import { FormsPage } from './pages/FormsPage';
import { FramesPage } from './pages/FramesPage';
import { IconsPage } from './pages/IconsPage';
import { InputsPage } from './pages/InputsPage';
import { LayoutPage } from './pages/LayoutPage';
import { ListsPage } from './pages/ListsPage';
import { MessagesPage } from './pages/MessagesPage';
import { ModalsPage } from './pages/ModalsPage';
import { MomentsPage } from './pages/MomentsPage';
import { PackagesPage } from './pages/PackagesPage';
import { PickersPage } from './pages/PickersPage';
import { PostsPage } from './pages/PostsPage';
import { SchedulePage } from './pages/SchedulePage';
import { ScreensPage } from './pages/ScreensPage';
import { SectionsPage } from './pages/SectionsPage';
import { SettingsPage } from './pages/SettingsPage';
import { TablePage } from './pages/TablePage';
import { TextPage } from './pages/TextPage';
import { ThemePage } from './pages/ThemePage';

/** Every page by its address: "text" stands at /gallery/text. */
export const pages: Record<string, ComponentType> = {
  theme: ThemePage,
  text: TextPage,
  frames: FramesPage,
  buttons: ButtonsPage,
  layout: LayoutPage,
  lists: ListsPage,
  modals: ModalsPage,
  icons: IconsPage,
  settings: SettingsPage,
  inputs: InputsPage,
  pickers: PickersPage,
  dates: DatesPage,
  avatars: AvatarsPage,
  cards: CardsPage,
  sections: SectionsPage,
  charts: ChartsPage,
  table: TablePage,
  posts: PostsPage,
  chats: ChatsPage,
  messages: MessagesPage,
  schedule: SchedulePage,
  packages: PackagesPage,
  screens: ScreensPage,
  forms: FormsPage,
  moments: MomentsPage,
};
