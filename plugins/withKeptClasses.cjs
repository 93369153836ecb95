const { appendFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/**
 * Release builds rename and drop classes that no code names. The library that writes shrunk videos finds those of
 * its boxes by the names that it keeps in a file.
 */
const rule = '-keep class org.mp4parser.boxes.** { *; }';

module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (build) => {
      appendFileSync(join(build.modRequest.platformProjectRoot, 'app/proguard-rules.pro'), `\n${rule}\n`);
      return build;
    },
  ]);
