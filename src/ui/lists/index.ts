export { Carousel, type CarouselHandle } from './Carousel';
export { dismissOnDrag } from './dismissOnDrag';
export { PagedList, TOP } from './PagedList';
export { useSeenFirst } from './useSeenFirst';
export { useSteadyScroll } from './useSteadyScroll';
export { useTopOf } from './useTopOf';
