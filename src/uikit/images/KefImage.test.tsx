import { fireEvent, screen } from '@testing-library/react-native';
import { Image, StyleSheet } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { Illustration } from '../../components/images/Illustration';
import { IconRegistry } from '../../constants/IconRegistry';
import { PixelCalculator } from '../tokens/PixelCalculator';
import { DefaultBackgroundImage, DefaultIconImage, DefaultImageType } from './DefaultImage';
import { ImageComponent, KefImage } from './KefImage';
import { SvgIcon } from './SvgIcon';

const Round = KefImage<{ $isBig: boolean }>`
  height: 10px;
  opacity: ${({ $isBig }) => ($isBig ? 0.5 : 1)};
`;

const addresses = () => screen.UNSAFE_getAllByType(Image).map((image) => image.props.source?.uri);

test('the placeholder stands behind the picture until its first load event', () => {
  const onLoad = jest.fn();
  renderWithTheme(
    <Round
      $isBig
      testID="shop"
      source={{ uri: 'https://pictures.test/shop.png' }}
      backgroundSrcType={DefaultImageType.ICON}
      style={{ width: 5 }}
      height={40}
      onLoad={onLoad}
    />,
  );
  expect(addresses()).toEqual([DefaultIconImage, 'https://pictures.test/shop.png']);

  fireEvent(screen.getByTestId('shop'), 'load', {});
  expect(StyleSheet.flatten(screen.getByTestId('shop').props.style)).toEqual({
    opacity: 0.5,
    width: 5,
    height: 40,
  });
  expect(addresses()).toEqual(['https://pictures.test/shop.png']);
  expect(onLoad).toHaveBeenCalledTimes(1);
});

test('a picture without an address keeps its background placeholder, at the scaled size', () => {
  renderWithTheme(<ImageComponent url="" width={56} height={20} />);

  expect(addresses()).toEqual([DefaultBackgroundImage, undefined]);
  const frame = screen.UNSAFE_getAllByType(Image)[1]?.parent;
  expect(StyleSheet.flatten(frame?.props.style)).toMatchObject({
    width: PixelCalculator.getSize(56),
    height: PixelCalculator.getSize(20),
  });
});

test('a drawing stands in for an illustration that has not loaded', () => {
  renderWithTheme(
    <Illustration url="https://pictures.test/empty.png" drawing={IconRegistry.ShopPlaceHolder} />,
  );
  expect(screen.UNSAFE_queryAllByType(SvgIcon)).toHaveLength(1);
  fireEvent(screen.UNSAFE_getByType(Image), 'load', {});
  expect(screen.UNSAFE_queryAllByType(SvgIcon)).toEqual([]);
});
