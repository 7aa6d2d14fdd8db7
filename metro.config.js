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

// Build settings are written into the files, so files made with others must not be taken from the cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

module.exports = config;
