const { readFileSync } = require('node:fs');

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: api.env('test') ? [fileText, importAsRequire] : [fileText],
});

/** Replaces `fileText('package/file')` by the content of that file, for HTML pages that the app creates. */
function fileText({ types }) {
  return {
    visitor: {
      CallExpression(path) {
        if (!path.get('callee').isIdentifier({ name: 'fileText' })) return;
        const file = require.resolve(path.node.arguments[0].value);
        path.replaceWith(types.stringLiteral(readFileSync(file, 'utf8')));
      },
    },
  };
}

/** Replaces import() by require(), because Jest does not support import() in CommonJS modules. */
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
