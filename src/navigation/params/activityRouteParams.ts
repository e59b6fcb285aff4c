export interface ActivityRouteParams {
  Activity: undefined;
}
