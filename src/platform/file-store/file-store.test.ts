// Behaves like Android's disk: an overwriting move deletes its target first. It can die at any step.
const mockDisk = new Map<string, string>();
/**
 * Disk steps that may still succeed. Infinity lets them all pass, for preparing the disk and for
 * looking at it afterwards.
 */
let steps = Number.POSITIVE_INFINITY;
const mockStep = () => {
  // Compares before it counts down: with 2 left, two steps pass and the third throws. The count
  // then stays below zero, so the dead process changes nothing more until the test sets a new one.
  if (steps-- <= 0) throw new Error('killed');
};

jest.mock('expo-file-system', () => {
  class File {
    path: string;
    constructor(parent: { path: string }, name: string) {
      this.path = `${parent.path}/${name}`;
    }
    get exists() {
      return mockDisk.has(this.path);
    }
    get name() {
      return this.path.split('/').at(-1);
    }
    text = async () => mockDisk.get(this.path);
    async write(text: string) {
      mockStep();
      // A kill at the next step leaves half the text: of "new text" the disk has "new ".
      mockDisk.set(this.path, text.slice(0, text.length / 2));
      mockStep();
      mockDisk.set(this.path, text);
    }
    async move(to: File, options?: { overwrite: boolean }) {
      const text = mockDisk.get(this.path) as string;
      if (to.exists && !options?.overwrite) throw new Error('exists');
      mockStep();
      mockDisk.delete(to.path);
      // A kill here finds the target gone and the text still under its old name.
      mockStep();
      mockDisk.delete(this.path);
      mockDisk.set(to.path, text);
      this.path = to.path;
    }
    delete() {
      mockStep();
      mockDisk.delete(this.path);
    }
  }
  class Directory {
    exists = true;
    path = '/files';
    list = () =>
      [...mockDisk.keys()].map((path) => new File({ path: '/files' }, path.split('/').at(-1) as string));
  }
  return { File, Directory, Paths: { document: '/' } };
});

/** The phone's half as a newly started process has it. */
function start() {
  // Running the module anew empties its `settled` set, so it has to look for leftovers again. The
  // disk outlives this because it belongs to the test.
  jest.resetModules();
  return jest.requireActual<typeof import('./index.ts')>('./index.ts').fileStore;
}

test('a process killed at any moment leaves the old text or the new one', async () => {
  // A write takes six steps: two for NAME.tmp and two for each move. Lives 0 to 5 are therefore
  // killed on the way, while 6 to 8 finish.
  for (let life = 0; life < 9; life++) {
    mockDisk.clear();
    steps = Number.POSITIVE_INFINITY;
    await start().write('a', 'old text');
    steps = life;
    const finished = await start()
      .write('a', 'new text')
      .then(
        () => true,
        () => false,
      );
    steps = Number.POSITIVE_INFINITY;
    const after = start();
    // A killed write may still win: from life 4 on, NAME.new is complete and the next start moves
    // it into place. Before that, the old text stays.
    expect(finished ? ['new text'] : ['old text', 'new text']).toContain(await after.read('a'));
    expect(await after.names()).toEqual(['a']);
    expect([...mockDisk.keys()]).toEqual(['/files/a']);
  }
});
