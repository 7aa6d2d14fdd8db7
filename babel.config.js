module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: api.env('test') ? [importAsRequire] : [],
});

/** Jest runs CommonJS, where import() does not exist. */
function importAsRequire({ template }) {
  const load = template.expression(`Promise.resolve().then(() => {
    const module = require(SOURCE);
    return module.__esModule ? module : { ...module, default: module };
  })`);
  return {
    visitor: {
      CallExpression(path) {
        if (path.get('callee').isImport()) path.replaceWith(load({ SOURCE: path.node.arguments[0] }));
      },
    },
  };
}
