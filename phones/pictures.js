const { createHash } = require('node:crypto');

/** Stands for a picture: a number of its own, as in the app. */
module.exports = {
  process: (_content, path) => ({
    code: `module.exports = ${Number.parseInt(createHash('md5').update(path).digest('hex').slice(0, 8), 16)};`,
  }),
};
