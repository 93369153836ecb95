const { sort } = Array.prototype;

/** Engines ask a comparison in different ways: one that puts each of two before the other sorts differently on a phone. */
Array.prototype.sort = function <Item>(this: Item[], compare?: (one: Item, other: Item) => number) {
  if (!compare) return sort.call(this) as Item[];
  const fair = (one: Item, other: Item) => {
    const order = compare(one, other);
    if (order && Math.sign(order) === Math.sign(compare(other, one)))
      throw new Error(`This comparison contradicts itself: ${compare}`);
    return order;
  };
  return sort.call(this, fair as never) as Item[];
};
