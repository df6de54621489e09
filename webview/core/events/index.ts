export * from './eventService';
