const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('woff2');

// The unpacker of 3D models asks for these only when it runs in Node, and a phone's bundle must not miss them.
config.resolver.resolveRequest = (context, name, platform) =>
  /draco_decoder\.js$/.test(context.originModulePath) && (name === 'fs' || name === 'path')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// Written as they are, Cyrillic letters take two bytes in place of six.
config.transformer.minifierConfig = {
  ...config.transformer.minifierConfig,
  output: { ...config.transformer.minifierConfig?.output, ascii_only: false },
};

// A module runs when something of it is first used. Else the first page to open would run those of all fifty screens.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...asked) => {
  const options = await getTransformOptions(...asked);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

// Build settings are written into the files, so files made with others must not be taken from the cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

module.exports = config;
