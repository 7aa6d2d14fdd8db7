const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Written as they are, Cyrillic letters take two bytes in place of six.
config.transformer.minifierConfig = {
  ...config.transformer.minifierConfig,
  output: { ...config.transformer.minifierConfig?.output, ascii_only: false },
};

module.exports = config;
