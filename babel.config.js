/**
 * In the browser form every `import()` makes a chunk of its own, and whatever two chunks share is loaded before
 * the first screen: the more screens, the slower the start. So the bundle is split only where these are
 * imported; everywhere else `import()` just runs a module when it is first needed, as it does on the phone.
 */
const CHUNKS = ['./khuudasnuud', 'maplibre-gl'];

function importWithoutChunk({ template }, { chunks }) {
  const later = template.expression('Promise.resolve().then(() => HELPER(require(MODULE)))');
  return {
    visitor: {
      CallExpression(path, { file }) {
        const [module] = path.node.arguments;
        if (path.node.callee.type !== 'Import' || chunks.includes(module.value)) return;
        path.replaceWith(later({ HELPER: file.addHelper('interopRequireWildcard'), MODULE: module }));
      },
    },
  };
}

module.exports = (api) => {
  const chunks = api.caller((caller) => caller?.platform === 'web') ? CHUNKS : [];
  return {
    presets: [['babel-preset-expo', { 'react-compiler': false }]],
    plugins: [[importWithoutChunk, { chunks }]],
  };
};
