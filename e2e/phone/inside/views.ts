/*
 * Keeps the tree of views that the app draws and lets tests read its texts and press its buttons.
 * Views are created or cloned, filled with children, and shown all at once by `completeRoot`,
 * which replaces `drawn`. Reading starts from `drawn`, so a tree still being built stays unseen.
 * Events go the other way through `dispatch`, which does nothing until the app has registered its
 * handler.
 */
import { withTheRest } from './answers';

/** What the app has drawn, as the native side keeps it. */
interface View {
  tag: number;
  name: string;
  props: Record<string, unknown>;
  /** By which the app knows it. */
  handle: object;
  /**
   * Changed in place by `appendChild` while a tree is built, which is why clones need a list of
   * their own.
   */
  children: View[];
}

type Dispatch = (handle: object, event: string, content: object) => void;

export const WINDOW = { width: 411, height: 891, scale: 2.625, fontScale: 1 };
export const INSETS = { top: 24, right: 0, bottom: 16, left: 0 };
export const FRAME = { x: 0, y: 0, width: WINDOW.width, height: WINDOW.height };

export function createViews(onDrawn: () => void) {
  let dispatch: Dispatch = () => {};
  let drawn: View[] = [];
  // Holds tags rather than views, because a clone keeps its tag and would otherwise be told its
  // place again after each drawing.
  const placed = new Set<number>();

  /** Nothing is laid out here: a view without a size of its own is as wide as the phone. */
  const boxOf = ({ props }: View) => ({
    x: 0,
    y: 0,
    width: typeof props.width === 'number' ? props.width : WINDOW.width,
    height: typeof props.height === 'number' ? props.height : props.flex ? WINDOW.height : 100,
  });
  // Relies on the order of the keys in `boxOf`: x, y, width, height. A view with only `flex` gives
  // [0, 0, 411, 891], one without any size [0, 0, 411, 100].
  const measured = (view: View) => Object.values(boxOf(view));

  /** A new view is told where it lies. */
  function place(view: View) {
    if (!placed.has(view.tag)) {
      placed.add(view.tag);
      if (view.name === 'RNCSafeAreaProvider')
        dispatch(view.handle, 'topInsetsChange', { insets: INSETS, frame: FRAME });
      if (view.props.onLayout) dispatch(view.handle, 'topLayout', { layout: boxOf(view) });
      if (view.props.onAppear) dispatch(view.handle, 'topAppear', {});
    }
    view.children.forEach(place);
  }

  // Makes a copy with the same tag and handle, and leaves the old view as it was, since that may
  // still be on show. New props are laid over the old ones, so props that are not mentioned stay.
  const changed = (view: View, children: View[], props: object = {}): View => ({
    ...view,
    props: { ...view.props, ...props },
    children: [...children],
  });
  const manager = withTheRest({
    createNode: (tag: number, name: string, _root: number, props: View['props'] | null, handle: object): View => ({
      tag,
      name,
      props: props ?? {},
      handle,
      children: [],
    }),
    cloneNode: (view: View) => changed(view, view.children),
    cloneNodeWithNewChildren: (view: View, children: View[] = []) => changed(view, children),
    cloneNodeWithNewProps: (view: View, props: object) => changed(view, view.children, props),
    // With one argument it is the props, and the clone starts without children, to be filled by
    // `appendChild`. With two, the children come first.
    cloneNodeWithNewChildrenAndProps: (view: View, ...rest: [object] | [View[], object]) =>
      rest.length === 1 ? changed(view, [], rest[0]) : changed(view, rest[0], rest[1]),
    createChildSet: () => [],
    appendChild: (view: View, child: View) => void view.children.push(child),
    appendChildToSet: (views: View[], child: View) => void views.push(child),
    completeRoot(_root: number, views: View[]) {
      drawn = views;
      onDrawn();
      // Places are told only after the call has returned, so the app is not called back in the
      // middle of handing over its tree.
      setTimeout(() => views.forEach(place), 0);
    },
    registerEventHandler(handler: Dispatch) {
      dispatch = handler;
    },
    // The two zeros are the position on the page, which `measure` reports after the box.
    measure: (view: View, tell: (...box: number[]) => void) => tell(...measured(view), 0, 0),
    measureInWindow: (view: View, tell: (...box: number[]) => void) => tell(...measured(view)),
    measureLayout: (view: View, _to: View, _failed: () => void, tell: (...box: number[]) => void) =>
      tell(...measured(view)),
    getBoundingClientRect: measured,
    unstable_DefaultEventPriority: 32,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 8,
    unstable_IdleEventPriority: 268_435_456,
    unstable_getCurrentEventPriority: () => 32,
  });

  const shownViews = () => drawn.flatMap(shownIn);
  return {
    manager,
    texts: () => shownViews().flatMap(textOf),
    /** Those that grow with the system's font size. */
    growing: () =>
      shownViews()
        .filter(({ props }) => props.allowFontScaling === true)
        .flatMap(textOf),
    /** Taps the last button of that name. */
    press(label: string) {
      // The last one in the tree is taken, which among equal names is the one drawn latest.
      const button = shownViews().findLast(({ props }) => props.accessibilityLabel === label);
      if (!button) throw new Error(`No button is called ${label}.`);
      dispatch(button.handle, 'topClick', {});
    },
  };
}

/** A view and what it holds, but neither what is hidden nor the screens below the top one. */
function shownIn(view: View): View[] {
  // Leaves out everything below a hidden view, too.
  if (view.props.display === 'none') return [];
  // The last child of a stack is its top screen, so texts of the screens beneath do not count as
  // visible.
  const children = view.name === 'RNSScreenStack' ? view.children.slice(-1) : view.children;
  return [view, ...children.flatMap(shownIn)];
}

function textOf({ name, props, children }: View): string[] {
  // A text with styled parts gives one string: "Total " followed by a nested "5" reads "Total 5".
  if (name === 'RCTText') return [wordsIn(children)];
  // An input shows what was typed and falls back on its placeholder while that is empty.
  const hint = props.text || props.placeholder;
  return name === 'AndroidTextInput' && hint ? [String(hint)] : [];
}

/**
 * A piece with a `text` prop gives its words, and any other view those of its children, joined
 * without a space.
 */
const wordsIn = (views: View[]): string => views.map(({ props, children }) => props.text ?? wordsIn(children)).join('');
