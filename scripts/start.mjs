// npm start: builds the browser app and serves it with the sandbox backend.
import { spawn } from 'node:child_process';
import { buildBrowserApp, endWithNpm, installPackages } from './project.mjs';

installPackages();
console.log('Building the app. The first time takes a minute.');
if (!(await buildBrowserApp())) process.exit(1);

// The channel tells the sandbox when this process ends, so that no server keeps running.
const stdio = ['inherit', 'inherit', 'inherit', 'ipc'];
const sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/server.ts'], { stdio });
sandbox.on('exit', (status) => process.exit(status ?? 1));
endWithNpm();
