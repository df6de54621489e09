export * from './campaignTracking';
