/*
 * Checks the font size that `WEMText` ends up drawing for a given window height, requested size,
 * shrink flag and style, on both sides of the 700 limit.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';

test.each([
  [700, {}, 18],
  [699, { usgiinKhemjee: 12 }, 12],
  [700, { usgiinKhemjee: 20, delgetsiinKhemjee: true }, 20],
  [699, { usgiinKhemjee: 20, delgetsiinKhemjee: true }, 18],
  [700, { delgetsiinKhemjee: true }, 16],
  [699, { delgetsiinKhemjee: true }, 14],
  [699, { usgiinKhemjee: 20, delgetsiinKhemjee: true, style: { fontSize: 10 } }, 10],
])('on a window %i high %j is drawn at size %i', (height, props, khemjee) => {
  // The window's height is read when the module loads.
  jest.isolateModules(() => {
    const { Dimensions } = require('react-native') as typeof import('react-native');
    // Must run before `./text` is required: that module keeps the height in a constant, so a later
    // mock would change nothing.
    jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 360, height, scale: 1, fontScale: 1 });
    const { WEMText } = require('./text') as typeof import('./text');
    render(<WEMText text={5} {...props} />);
  });
  expect(StyleSheet.flatten(screen.getByText('5').props.style).fontSize).toBe(khemjee);
});
