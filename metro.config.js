const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.resolver.assetExts.push('woff2');

// The Draco decoder imports these modules, but uses them only in Node.
config.resolver.resolveRequest = (context, name, platform) =>
  /draco_decoder\.js$/.test(context.originModulePath) && (name === 'fs' || name === 'path')
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);

// Unescaped Cyrillic letters have two bytes instead of six. With one kind of quotes, the files compress better.
config.transformer.minifierConfig = {
  ...config.transformer.minifierConfig,
  output: { ...config.transformer.minifierConfig?.output, ascii_only: false, quote_style: 1 },
};

// Runs each module when it is first used. Otherwise the first screen would run the modules of all screens.
const { getTransformOptions } = config.transformer;
config.transformer.getTransformOptions = async (...args) => {
  const options = await getTransformOptions(...args);
  return { ...options, transform: { ...options.transform, inlineRequires: true } };
};

// The bundler writes these variables into the modules, so modules with other values must not come from the cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

module.exports = config;
