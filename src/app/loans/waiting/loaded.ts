export { Loaded } from '@core/query/loaded';
