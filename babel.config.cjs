/** Tests have all code at hand: what the browser fetches later is required there. */
const importByRequire = ({ template }) => ({
  visitor: {
    Import({ parentPath: call }) {
      call.replaceWith(
        template.expression.ast`Promise.resolve().then(() => require(${call.node.arguments[0]}))`,
      );
    },
  },
});

/**
 * In the browser animations run where all else does. They need no second copy of their code as text, and their
 * library none of what the plugin adds to it.
 */
const workletsInBrowser = {
  exclude: /node_modules.react-native-reanimated/,
  plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
};

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  return {
    presets: [['expo/internal/babel-preset', { worklets: !isWeb, reanimated: !isWeb }]],
    overrides: isWeb ? [workletsInBrowser] : [],
    env: { test: { plugins: [importByRequire] } },
  };
};
