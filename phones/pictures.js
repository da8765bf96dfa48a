const { createHash } = require('node:crypto');

/** Replaces a picture by a number, as the phone's bundler does. */
module.exports = {
  process: (_content, path) => ({
    code: `module.exports = ${Number.parseInt(createHash('md5').update(path).digest('hex').slice(0, 8), 16)};`,
  }),
};
