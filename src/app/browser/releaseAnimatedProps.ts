interface AnimatedProps {
  isAttached?: boolean;
  __attach(): void;
  __detach(): void;
}

/**
 * The browser's Animated attaches the props of each render to their values twice and detaches them once, so a value
 * that lives long, like the tab bar's, would keep every render for good.
 */
export function releaseAnimatedProps() {
  const exported: { default: { prototype: AnimatedProps } } =
    require('react-native-web/dist/vendor/react-native/Animated/nodes/AnimatedProps');
  const { prototype } = exported.default;
  const { __attach: attach, __detach: detach } = prototype;
  prototype.__attach = function attachOnce() {
    if (!this.isAttached) attach.call(this);
    this.isAttached = true;
  };
  prototype.__detach = function detachOnce() {
    if (this.isAttached) detach.call(this);
    this.isAttached = false;
  };
}
