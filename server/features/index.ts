import type { Context, Feature } from '../context.ts';
import type { Resolvers } from '../schema.ts';
import { chats } from './chats.ts';
import { coach } from './coach.ts';
import { comments } from './comments.ts';
import { devices } from './devices.ts';
import { documents } from './documents.ts';
import { exports } from './exports.ts';
import { favorites } from './favorites.ts';
import { feed } from './feed.ts';
import { files } from './files.ts';
import { follow } from './follows.ts';
import { google } from './google.ts';
import { hands } from './hands.ts';
import { identity } from './identity.ts';
import { identityMails } from './identityMails.ts';
import { imports } from './imports.ts';
import { impressions } from './impressions.ts';
import { inbox } from './inbox.ts';
import { messages } from './messages.ts';
import { packageReports } from './packageReports.ts';
import { packages } from './packages.ts';
import { posts } from './posts.ts';
import { purchaseRequests } from './purchaseRequests.ts';
import { pushMessages } from './push.ts';
import { currencyRates } from './rates.ts';
import { remoteConfiguration } from './remoteConfiguration.ts';
import { saleOffers } from './saleOffers.ts';
import { schedule } from './schedule.ts';
import { sessions } from './sessions.ts';
import { storage } from './storage.ts';
import { stories } from './stories.ts';
import { sync } from './sync.ts';
import { tableDraws } from './tableDraws.ts';
import { users } from './users.ts';
import { voice } from './voice.ts';

export const features: Feature[] = [
  identity,
  identityMails,
  google,
  users,
  follow,
  devices,
  pushMessages,
  inbox,
  remoteConfiguration,
  currencyRates,
  sync,
  documents,
  storage,
  files,
  hands,
  posts,
  comments,
  feed,
  stories,
  impressions,
  sessions,
  chats,
  messages,
  coach,
  packages,
  purchaseRequests,
  saleOffers,
  packageReports,
  schedule,
  tableDraws,
  favorites,
  exports,
  imports,
  voice,
];

export const resolvers: Resolvers<Context> = Object.assign(
  {},
  ...features.map((feature) => feature.resolvers),
);
