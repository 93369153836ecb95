/**
 * How the store's tables came to be. Stores stand that have taken these steps, so what is here stays as it is:
 * a change is one more step at the end.
 */
export const steps: readonly string[] = [
  `
  CREATE TABLE IF NOT EXISTS keys (key BLOB NOT NULL) STRICT;
  -- A new password raises the generation, which ends the older sessions and reset codes.
  -- Whatever belongs to a user refers to this table and goes with the account.
  CREATE TABLE IF NOT EXISTS users (
    id TEXT PRIMARY KEY, uid TEXT UNIQUE NOT NULL, email TEXT UNIQUE NOT NULL COLLATE NOCASE,
    email_verified INTEGER NOT NULL DEFAULT 0, password TEXT NOT NULL, google INTEGER NOT NULL DEFAULT 0,
    generation INTEGER NOT NULL DEFAULT 0, created_at INTEGER NOT NULL, admin INTEGER NOT NULL DEFAULT 0,
    handle TEXT UNIQUE COLLATE NOCASE, profile TEXT NOT NULL DEFAULT '{}',
    search TEXT AS (coalesce(handle, '') || ' ' || coalesce(profile ->> 'name', ''))
  ) STRICT;
  CREATE TABLE IF NOT EXISTS follows (
    follower_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    followed_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    posts INTEGER NOT NULL DEFAULT 1, sessions INTEGER NOT NULL DEFAULT 1,
    cashes INTEGER NOT NULL DEFAULT 1, updates INTEGER NOT NULL DEFAULT 0,
    PRIMARY KEY (follower_id, followed_id)
  ) STRICT;
  CREATE INDEX IF NOT EXISTS followers ON follows (followed_id);
  CREATE TABLE IF NOT EXISTS heartbeats (
    user_id TEXT PRIMARY KEY REFERENCES users ON DELETE CASCADE, sent_at REAL NOT NULL,
    time_zone TEXT NOT NULL, lat REAL, lon REAL
  ) STRICT;
  CREATE TABLE IF NOT EXISTS feedback (
    user_id TEXT REFERENCES users ON DELETE CASCADE, sent_at REAL NOT NULL, enjoys INTEGER NOT NULL,
    text TEXT NOT NULL
  ) STRICT;
  -- A device belongs to whoever registered it last, so the account before gets nothing there any more.
  CREATE TABLE IF NOT EXISTS push_tokens (
    token TEXT PRIMARY KEY, user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE
  ) STRICT;
  CREATE TABLE IF NOT EXISTS inbox_messages (
    id TEXT PRIMARY KEY, user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    subject_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE, created_at REAL NOT NULL,
    read INTEGER NOT NULL DEFAULT 0, content TEXT NOT NULL
  ) STRICT;
  CREATE INDEX IF NOT EXISTS inboxes ON inbox_messages (user_id, created_at);
  CREATE TABLE IF NOT EXISTS remote_configuration (key TEXT PRIMARY KEY, value TEXT NOT NULL) STRICT;
  -- Each run of a device gets a revision, which marks whatever the run stored. synced_at is the
  -- device's own clock: it comes back as lastSyncedAt, and tells whether the run came before a reset
  -- elsewhere. seen is the revision after which the device asked for all changes: 0 for everything.
  CREATE TABLE IF NOT EXISTS sync_runs (
    revision INTEGER PRIMARY KEY, user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    device_id TEXT NOT NULL, synced_at REAL NOT NULL, seen INTEGER NOT NULL
  ) STRICT;
  CREATE INDEX IF NOT EXISTS runs_of_devices ON sync_runs (user_id, device_id, synced_at);
  CREATE TABLE IF NOT EXISTS records (
    user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE, kind TEXT NOT NULL, id TEXT NOT NULL,
    revision INTEGER NOT NULL, last_updated_at REAL NOT NULL, fields TEXT NOT NULL,
    data TEXT NOT NULL CHECK (json_type(data) = 'object' AND coalesce(data ->> 'id', id) = id),
    deleted_at REAL AS (fields ->> 'deletedAt'), PRIMARY KEY (user_id, kind, id)
  ) STRICT;
  CREATE INDEX IF NOT EXISTS records_by_id ON records (kind, id);
  -- What the last runs that changed the settings sent, and what was stored then.
  CREATE TABLE IF NOT EXISTS settings_versions (
    user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE, revision INTEGER NOT NULL,
    sent_by TEXT NOT NULL, sent TEXT NOT NULL, stored TEXT NOT NULL, PRIMARY KEY (user_id, revision)
  ) STRICT;
  CREATE TABLE IF NOT EXISTS documents (
    user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE, collection TEXT NOT NULL, id TEXT NOT NULL,
    data TEXT NOT NULL, PRIMARY KEY (user_id, collection, id)
  ) STRICT;
  CREATE TABLE IF NOT EXISTS stored_files (
    folder TEXT NOT NULL, name TEXT NOT NULL, user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    type TEXT NOT NULL, data BLOB NOT NULL, key TEXT NOT NULL, PRIMARY KEY (folder, name)
  ) STRICT;
  CREATE TABLE IF NOT EXISTS files (
    name TEXT PRIMARY KEY, user_id TEXT REFERENCES users ON DELETE CASCADE, data BLOB NOT NULL
  ) STRICT;
  CREATE TABLE IF NOT EXISTS hand_links (
    token TEXT PRIMARY KEY, hand_id TEXT UNIQUE NOT NULL,
    user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE
  ) STRICT;
  CREATE TABLE IF NOT EXISTS posts (
    id TEXT PRIMARY KEY, author_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE, created_at REAL NOT NULL,
    content TEXT NOT NULL
  ) STRICT;
  CREATE INDEX IF NOT EXISTS posts_by_author ON posts (author_id, created_at);
  CREATE TABLE IF NOT EXISTS hidden_items (id TEXT PRIMARY KEY) STRICT;
  CREATE TABLE IF NOT EXISTS comments (
    id TEXT PRIMARY KEY, root_id TEXT NOT NULL, target_id TEXT NOT NULL,
    user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    comment_id TEXT REFERENCES comments ON DELETE CASCADE, text TEXT NOT NULL, ts REAL NOT NULL
  ) STRICT;
  CREATE INDEX IF NOT EXISTS comments_of_roots ON comments (root_id, target_id);
  CREATE TABLE IF NOT EXISTS likes (
    root_id TEXT NOT NULL, target_id TEXT NOT NULL, user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    type TEXT NOT NULL, PRIMARY KEY (root_id, target_id, user_id, type)
  ) STRICT;
  CREATE TABLE IF NOT EXISTS session_updates (
    id TEXT NOT NULL, session_id TEXT NOT NULL, player_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    timestamp REAL NOT NULL, on_profile INTEGER NOT NULL, followers TEXT NOT NULL, text TEXT NOT NULL,
    package_id TEXT, PRIMARY KEY (session_id, id)
  ) STRICT;
  CREATE INDEX IF NOT EXISTS updates_by_time ON session_updates (timestamp);
  -- The feeds are pages of this view. session_id is empty for a post.
  CREATE VIEW IF NOT EXISTS feed_items AS
    SELECT id, NULL AS session_id, author_id, created_at AS timestamp, 1 AS on_profile, '[]' AS followers,
      content ->> 'text' AS text, NULL AS package_id FROM posts
    UNION ALL SELECT id, session_id, player_id, timestamp, on_profile, followers, text, package_id
      FROM session_updates;
  CREATE TABLE IF NOT EXISTS impressions (
    session_id TEXT NOT NULL, item_id TEXT NOT NULL, device_id TEXT NOT NULL, epoch REAL NOT NULL,
    user_id TEXT REFERENCES users ON DELETE CASCADE, PRIMARY KEY (session_id, item_id, device_id, epoch)
  ) STRICT;
  CREATE TABLE IF NOT EXISTS watched_sessions (
    user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE, session_id TEXT NOT NULL,
    PRIMARY KEY (user_id, session_id)
  ) STRICT;
  CREATE TABLE IF NOT EXISTS chats (
    id TEXT PRIMARY KEY, title TEXT, is_group INTEGER NOT NULL, created_at REAL NOT NULL
  ) STRICT;
  CREATE TABLE IF NOT EXISTS chat_members (
    chat_id TEXT NOT NULL REFERENCES chats ON DELETE CASCADE,
    user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE, is_admin INTEGER NOT NULL DEFAULT 0,
    is_archived INTEGER NOT NULL DEFAULT 0, is_muted INTEGER NOT NULL DEFAULT 0,
    read_until REAL NOT NULL DEFAULT 0, cleared_at REAL NOT NULL DEFAULT 0, PRIMARY KEY (chat_id, user_id)
  ) STRICT;
  CREATE INDEX IF NOT EXISTS chats_of_users ON chat_members (user_id);
  CREATE TABLE IF NOT EXISTS messages (
    id TEXT PRIMARY KEY, chat_id TEXT NOT NULL REFERENCES chats ON DELETE CASCADE,
    sender_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE, sent_at REAL NOT NULL,
    edited INTEGER NOT NULL DEFAULT 0, content TEXT NOT NULL, UNIQUE (chat_id, sent_at)
  ) STRICT;
  CREATE TABLE IF NOT EXISTS message_likes (
    message_id TEXT NOT NULL REFERENCES messages ON DELETE CASCADE,
    user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE, type TEXT NOT NULL,
    PRIMARY KEY (message_id, user_id, type)
  ) STRICT;
  CREATE TABLE IF NOT EXISTS finished_packages (
    user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE, package_id TEXT NOT NULL,
    PRIMARY KEY (user_id, package_id)
  ) STRICT;
  CREATE TABLE IF NOT EXISTS known_stakers (
    package_id TEXT NOT NULL, user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    PRIMARY KEY (package_id, user_id)
  ) STRICT;
  CREATE TABLE IF NOT EXISTS purchase_requests (
    id TEXT PRIMARY KEY, package_id TEXT NOT NULL, user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    percentage REAL NOT NULL, markup REAL, message TEXT, sent_at REAL NOT NULL,
    status TEXT NOT NULL DEFAULT 'SENT'
  ) STRICT;
  CREATE TABLE IF NOT EXISTS sale_offers (
    id TEXT PRIMARY KEY, package_id TEXT NOT NULL, user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    percentage REAL NOT NULL, markup REAL, message TEXT, sent_at REAL NOT NULL,
    status TEXT NOT NULL DEFAULT 'SENT'
  ) STRICT;
  CREATE TABLE IF NOT EXISTS package_reports (
    id TEXT PRIMARY KEY, package_id TEXT NOT NULL, user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    created_at REAL NOT NULL, approved INTEGER NOT NULL DEFAULT 0, content TEXT NOT NULL
  ) STRICT;
  CREATE TABLE IF NOT EXISTS seen_reports (
    report_id TEXT NOT NULL REFERENCES package_reports ON DELETE CASCADE,
    user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE, PRIMARY KEY (report_id, user_id)
  ) STRICT;
  CREATE TABLE IF NOT EXISTS festivals (
    reference TEXT PRIMARY KEY, organiser_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    start REAL NOT NULL, end REAL NOT NULL, content TEXT NOT NULL
  ) STRICT;
  CREATE TABLE IF NOT EXISTS playing_days (
    reference TEXT PRIMARY KEY, festival_reference TEXT NOT NULL REFERENCES festivals ON DELETE CASCADE,
    tournament_reference TEXT NOT NULL, start REAL NOT NULL, content TEXT NOT NULL
  ) STRICT;
  CREATE INDEX IF NOT EXISTS days_of_festivals ON playing_days (festival_reference, start);
  CREATE VIEW IF NOT EXISTS festival_list AS SELECT festivals.*,
    (SELECT count(DISTINCT tournament_reference) FROM playing_days
      WHERE festival_reference = festivals.reference) AS nr_of_tournaments FROM festivals;
  CREATE TABLE IF NOT EXISTS table_draws (
    id TEXT PRIMARY KEY, day_reference TEXT UNIQUE NOT NULL REFERENCES playing_days ON DELETE CASCADE,
    content TEXT NOT NULL
  ) STRICT;
  CREATE TABLE IF NOT EXISTS chip_count_tables (
    id TEXT PRIMARY KEY, day_reference TEXT UNIQUE NOT NULL REFERENCES playing_days ON DELETE CASCADE,
    content TEXT NOT NULL
  ) STRICT;
  CREATE VIEW IF NOT EXISTS day_list AS SELECT playing_days.*, festivals.content AS festival, organiser_id,
    table_draws.id AS table_draw_id, chip_count_tables.id AS chip_count_table_id
  FROM playing_days JOIN festivals ON festivals.reference = festival_reference
  LEFT JOIN table_draws ON table_draws.day_reference = playing_days.reference
  LEFT JOIN chip_count_tables ON chip_count_tables.day_reference = playing_days.reference;
  CREATE TABLE IF NOT EXISTS favorites (
    user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE, reference TEXT NOT NULL,
    is_festival INTEGER NOT NULL, PRIMARY KEY (user_id, reference)
  ) STRICT;
  `,
  `
  CREATE TABLE ended_sign_ins (
    id TEXT PRIMARY KEY, user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE
  ) STRICT;
  CREATE TABLE tries (
    purpose TEXT NOT NULL, email TEXT NOT NULL COLLATE NOCASE, sender TEXT NOT NULL, at INTEGER NOT NULL
  ) STRICT;
  `,
  'CREATE INDEX records_by_revision ON records (user_id, kind, revision);',
  'ALTER TABLE chat_members ADD COLUMN joined_at REAL NOT NULL DEFAULT 0;',
  // An update of a session of whose start nobody was told, because it was only scheduled when it came.
  'ALTER TABLE session_updates ADD COLUMN is_untold INTEGER NOT NULL DEFAULT 0;',
  // They moved to another address, whose owner Google must not lead there.
  'UPDATE users SET google = 0 WHERE google AND NOT email_verified;',
  `
  -- Long records as others get them. Their players keep every word. Nobody can ask for a longer id.
  CREATE TABLE record_copies (
    user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE, kind TEXT NOT NULL, id TEXT NOT NULL,
    data TEXT NOT NULL, PRIMARY KEY (user_id, kind, id)
  ) STRICT;
  INSERT INTO record_copies SELECT user_id, kind, id, cut_for_others(data) FROM records
    WHERE kind <> 'settings' AND octet_length(data) > 10000;
  CREATE VIEW shown_records AS SELECT rowid AS place, user_id, kind, id, deleted_at, coalesce(
    (SELECT data FROM record_copies AS copy
      WHERE copy.user_id = records.user_id AND copy.kind = records.kind AND copy.id = records.id), data) AS data
  FROM records WHERE length(id) <= 1000;
  `,
  `
  -- Whom a session is shared with. Beside each of its updates, a few thousand names kept everybody's feed waiting.
  CREATE TABLE session_followers (
    session_id TEXT NOT NULL, user_id TEXT NOT NULL, player_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    PRIMARY KEY (session_id, user_id)
  ) STRICT;
  CREATE INDEX followed_sessions ON session_followers (user_id, session_id);
  INSERT OR IGNORE INTO session_followers SELECT session_id, value, player_id
    FROM (SELECT session_id, player_id, followers FROM session_updates GROUP BY session_id), json_each(followers);
  DROP VIEW feed_items;
  ALTER TABLE session_updates DROP COLUMN followers;
  CREATE VIEW feed_items AS
    SELECT id, NULL AS session_id, author_id, created_at AS timestamp, 1 AS on_profile, content ->> 'text' AS text,
      NULL AS package_id FROM posts
    UNION ALL SELECT id, session_id, player_id, timestamp, on_profile, text, package_id FROM session_updates;
  `,
  `
  -- What somebody had read of a group, or cleared, for when they are taken in again.
  CREATE TABLE former_chat_members (
    chat_id TEXT NOT NULL REFERENCES chats ON DELETE CASCADE,
    user_id TEXT NOT NULL REFERENCES users ON DELETE CASCADE,
    read_until REAL NOT NULL, cleared_at REAL NOT NULL, PRIMARY KEY (chat_id, user_id)
  ) STRICT;
  `,
  `
  -- What files hold, in pieces: under a film's name, and under the key of what the storage keeps.
  CREATE TABLE file_pieces (
    file TEXT NOT NULL, start INTEGER NOT NULL, data BLOB NOT NULL, PRIMARY KEY (file, start)
  ) STRICT;
  INSERT INTO file_pieces
    WITH RECURSIVE starts (place, start, size) AS (SELECT rowid, 0, length(data) FROM files WHERE data <> x''
      UNION ALL SELECT place, start + 8000000, size FROM starts WHERE start + 8000000 < size)
    SELECT name, start, substr(data, start + 1, 8000000) FROM starts JOIN files ON files.rowid = place;
  INSERT INTO file_pieces
    WITH RECURSIVE starts (place, start, size) AS (SELECT rowid, 0, length(data) FROM stored_files WHERE data <> x''
      UNION ALL SELECT place, start + 8000000, size FROM starts WHERE start + 8000000 < size)
    SELECT key, start, substr(data, start + 1, 8000000) FROM starts JOIN stored_files ON stored_files.rowid = place;
  ALTER TABLE files DROP COLUMN data;
  ALTER TABLE stored_files DROP COLUMN data;
  CREATE TRIGGER empty_file AFTER DELETE ON files BEGIN DELETE FROM file_pieces WHERE file = old.name; END;
  CREATE TRIGGER empty_stored_file AFTER DELETE ON stored_files BEGIN DELETE FROM file_pieces WHERE file = old.key; END;
  `,
  `
  -- What the server itself changes for a device's run goes out with that run's answer: \`seen\` told that before.
  ALTER TABLE sync_runs ADD COLUMN sent_with INTEGER;
  UPDATE sync_runs SET sent_with = seen, seen = 0 WHERE device_id = '' AND seen > 0;
  CREATE INDEX runs_sent_with ON sync_runs (sent_with);
  `,
  `
  -- The copies follow their records. No list suffers from one below this length, whatever it holds.
  CREATE TRIGGER new_copy AFTER INSERT ON records WHEN new.kind <> 'settings' AND octet_length(new.data) > 10000 BEGIN
    INSERT INTO record_copies VALUES (new.user_id, new.kind, new.id, cut_for_others(new.data));
  END;
  CREATE TRIGGER changed_copy AFTER UPDATE OF data ON records WHEN new.kind <> 'settings' BEGIN
    DELETE FROM record_copies WHERE user_id = new.user_id AND kind = new.kind AND id = new.id;
    INSERT INTO record_copies SELECT new.user_id, new.kind, new.id, cut_for_others(new.data)
      WHERE octet_length(new.data) > 10000;
  END;
  `,
  `
  -- Who could find a session is shut out while they can't.
  ALTER TABLE watched_sessions ADD COLUMN is_shut_out INTEGER NOT NULL DEFAULT 0;
  CREATE INDEX watchers ON watched_sessions (session_id);
  `,
];
