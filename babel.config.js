const { readFileSync } = require('node:fs');

module.exports = (api) => ({
  presets: ['babel-preset-expo'],
  plugins: api.env('test') ? [fileText, importAsRequire] : [fileText],
});

/** `fileText('package/file')` becomes the text of that file: for the pages that the app writes itself. */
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
