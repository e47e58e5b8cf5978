const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// A module runs when something of it is first used, not when it is imported: the start runs what it shows.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});

// Configuration values are written into the modules that read them, so modules kept from an earlier build fit
// only the same values.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

// The root component. Development pages and the benchmark put another one here (APP_ROOT=dev/kit.tsx),
// so that nothing of theirs is ever part of the app's bundle.
const root = path.resolve(__dirname, process.env.APP_ROOT ?? 'src/khuudas/_layout.tsx');
config.resolver.resolveRequest = (context, name, platform) =>
  name === 'app-root'
    ? { type: 'sourceFile', filePath: root }
    : context.resolveRequest(context, name, platform);

module.exports = config;
