/** An id in the form of a random UUID. Web views may serve the page where the browser's own generator is off. */
export function nativePromiseId(): string {
  let time = Date.now();
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) => {
    const digit = Math.floor(time + Math.random() * 16) % 16;
    time = Math.floor(time / 16);
    return (place === 'x' ? digit : 8 + (digit % 4)).toString(16);
  });
}
