export * from './matchListActions';
export * from './matchListThunks';
