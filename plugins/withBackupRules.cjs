const { mkdirSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins');

/**
 * The phone's own backup takes all of the app along but the keystore's entries: a player without an account has
 * their records back on a new phone, and nobody a sign-in. The rules that come with the secure store would leave
 * the records out, because they name what to include.
 */
const withoutSecrets = '<exclude domain="sharedpref" path="SecureStore" />';
/** Above 25 MB the cloud takes nothing at all, so the pictures of papers stay out: the records matter more. */
const small = `${withoutSecrets}<exclude domain="file" path="papers/" />`;
const rules = {
  backup_rules: `<full-backup-content>${small}</full-backup-content>`,
  data_extraction_rules: `<data-extraction-rules>
  <cloud-backup>${small}</cloud-backup>
  <device-transfer>${withoutSecrets}</device-transfer>
</data-extraction-rules>`,
};

const withRules = (config) =>
  withDangerousMod(config, [
    'android',
    (build) => {
      const folder = join(build.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      for (const [name, text] of Object.entries(rules)) {
        writeFileSync(join(folder, `${name}.xml`), `<?xml version="1.0" encoding="utf-8"?>\n${text}\n`);
      }
      return build;
    },
  ]);

module.exports = (config) =>
  withAndroidManifest(withRules(config), (build) => {
    const { $: attributes } = AndroidConfig.Manifest.getMainApplicationOrThrow(build.modResults);
    // The first is for Android 11 and older.
    attributes['android:fullBackupContent'] = '@xml/backup_rules';
    attributes['android:dataExtractionRules'] = '@xml/data_extraction_rules';
    return build;
  });
