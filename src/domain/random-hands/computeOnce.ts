/** Has every getter of a class work its value out only once for each object; these must never change. */
export function computeOnce({ prototype }: { prototype: object }): void {
  for (const [name, { get }] of Object.entries(Object.getOwnPropertyDescriptors(prototype))) {
    if (!get) continue;
    Object.defineProperty(prototype, name, {
      get(this: object) {
        const value = get.call(this);
        Object.defineProperty(this, name, { value });
        return value;
      },
    });
  }
}
