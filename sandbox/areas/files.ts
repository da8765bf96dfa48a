import type { MultipartFile } from '@fastify/multipart';
import { addRoutes, call } from '../core/calls';
import { newId } from '../core/records';
import { refuse } from '../core/refusals';

type Form = Partial<Record<'image' | 'images' | 'files', MultipartFile | MultipartFile[]>>;

const files = new Map<string, { type: string; content: Buffer }>();

call<Form>('POST /files/upload/image/customers/', 'customer', ({ body }) => keepOne(body));
call<Form>('POST /files/upload/image/chat/images/:orderId', 'customer', ({ body }) => keepOne(body));
call<Form>('POST /files/upload/image/dispute/proof/:bookingId', 'customer', ({ body }) => keepOne(body));
call<Form>('POST /files/upload/image/rating/images/:orderId', 'customer', ({ body }) => keepAll(body));
call<Form>('POST /files/upload/multiple/file/service/zavito/:serviceId', 'customer', ({ body }) =>
  keepAll(body),
);

async function keepOne({ image }: Form) {
  const [file] = await keep(image);
  return file;
}

async function keepAll({ images, files }: Form) {
  return { files: await keep(images ?? files) };
}

async function keep(sent: MultipartFile | MultipartFile[] | undefined): Promise<{ filePath: string }[]> {
  if (!sent) refuse('No file has arrived.');
  return Promise.all(
    [sent].flat().map(async (file) => {
      const filePath = `/uploads/${newId()}/${encodeURIComponent(file.filename)}`;
      files.set(filePath, { type: file.mimetype, content: await file.toBuffer() });
      return { filePath };
    }),
  );
}

/** Whether this is the address of an uploaded file. */
export function isKept(address: unknown): boolean {
  return files.has(String(address).replace(/^https?:\/\/[^/]+/, ''));
}

addRoutes((app) =>
  app.get('/uploads/*', (request, reply) => {
    const file = files.get(request.url);
    if (!file) return reply.callNotFound();
    /** The file comes from a user and has the app's own origin, so no script in it may run. */
    return reply
      .headers({ 'content-security-policy': 'sandbox', 'x-content-type-options': 'nosniff' })
      .type(file.type)
      .send(file.content);
  }),
);
