const { copyFileSync, mkdirSync } = require('node:fs');
const { join } = require('node:path');
const { withDangerousMod } = require('expo/config-plugins');

/** The web build has the packages' licences among its public files; a phone gets them here. */
module.exports = (config) =>
  withDangerousMod(config, [
    'android',
    (build) => {
      const { projectRoot, platformProjectRoot } = build.modRequest;
      const folder = join(platformProjectRoot, 'app/src/main/assets');
      mkdirSync(folder, { recursive: true });
      copyFileSync(join(projectRoot, 'public/licences.txt'), join(folder, 'licences.txt'));
      return build;
    },
  ]);
