import { fileAddress } from './fileAddress';

test.each([
  ['photo.png', 'photo.png'],
  ['my photo #1 100%?.png', 'my_photo__1_100__.png'],
  ['a/b.pdf', 'a_b.pdf'],
])('the address of the file "%s" ends in "%s" after its last slash', (name, ending) => {
  URL.createObjectURL = () => 'blob:http://localhost/1f0c';
  const address = fileAddress(new Blob(), name);
  expect(address).toBe(`blob:http://localhost/1f0c#/${ending}`);
  expect(address.slice(address.lastIndexOf('/') + 1)).toBe(ending);
});
