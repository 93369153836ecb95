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

module.exports = (api) => {
  const isWeb = api.caller((caller) => caller?.platform === 'web');
  // In the browser animations run where all else does, and need no second copy of their code as text.
  const worklets = ['react-native-worklets/plugin', { omitNativeOnlyData: true }];
  return {
    presets: [['expo/internal/babel-preset', { worklets: !isWeb, reanimated: !isWeb }]],
    plugins: isWeb ? [worklets] : [],
    env: { test: { plugins: [importByRequire] } },
  };
};
