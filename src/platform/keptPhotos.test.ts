import { dropKeptPhotos, findKeptPhoto, keepPhoto } from './keptPhotos';

const mockPhone = { documents: 'file:///before/Documents', photos: new Set<string>() };

jest.mock('expo-file-system', () => {
  const basename = (uri: string) => uri.slice(uri.lastIndexOf('/') + 1);
  class Place {
    uri: string;
    constructor(...parts: (string | Place)[]) {
      this.uri = parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
    }
    get name() {
      return basename(this.uri);
    }
  }
  class File extends Place {
    copy = async ({ name }: File) => void mockPhone.photos.add(name);
    delete = () => void mockPhone.photos.delete(this.name);
  }
  class Directory extends Place {
    exists = true;
    create = () => {};
    list = () => [...mockPhone.photos].map((name) => new File('file:///private', name));
  }
  const Paths = {
    basename,
    get document() {
      return new Directory(mockPhone.documents);
    },
  };
  return { Directory, File, Paths };
});

test('a photo that waits for its upload is found after an update of the app, and stays', async () => {
  const waiting = await keepPhoto('/camera/one.jpg');
  await keepPhoto('/camera/two.jpg');
  mockPhone.documents = 'file:///after/Documents';
  expect(findKeptPhoto(waiting)).toBe(waiting.replace('before', 'after'));
  expect(findKeptPhoto('file:///camera/one.jpg')).toBe('file:///camera/one.jpg');

  await dropKeptPhotos([waiting]);
  expect([...mockPhone.photos]).toEqual([waiting.split('/').at(-1)]);
});
