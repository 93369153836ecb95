const { appendFileSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/**
 * Release builds rename and drop classes that no code names. The library that writes shrunk videos finds those of
 * its boxes by the names that it keeps in a file. Its log looks for a writer that no phone has, and does without;
 * the build would end there.
 */
const rules = '-keep class org.mp4parser.boxes.** { *; }\n-dontwarn org.slf4j.impl.StaticLoggerBinder';

module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (build) => {
      appendFileSync(join(build.modRequest.platformProjectRoot, 'app/proguard-rules.pro'), `\n${rules}\n`);
      return build;
    },
  ]);
