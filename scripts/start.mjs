// npm start: builds the browser app and serves it with the sandbox backend.
import { buildBrowserApp, installPackages, runNow } from './project.mjs';

installPackages();
console.log('Building the app. The first time takes a minute.');
if (!(await buildBrowserApp())) process.exit(1);
runNow('npx', ['tsx', 'sandbox/server.ts']);
