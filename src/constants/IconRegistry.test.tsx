import { render } from '@testing-library/react-native';
import { Path, Svg } from 'react-native-svg';
import { findIcon, IconRegistry } from './IconRegistry';

describe('IconRegistry', () => {
  it('draws every icon', () => {
    for (const [name, Drawing] of Object.entries(IconRegistry)) {
      const shapes = render(<Drawing />).UNSAFE_getAllByType(Path);
      expect({ name, shapes: shapes.every(({ props }) => /^M[^N]+$/.test(props.d)) }).toEqual({
        name,
        shapes: true,
      });
    }
  });

  it('shares a drawing between two names only where they mean the same one', () => {
    const drawings = Object.values(IconRegistry);
    const sharing = Object.entries(IconRegistry)
      .filter(([, drawing]) => drawings.indexOf(drawing) !== drawings.lastIndexOf(drawing))
      .map(([name]) => name);
    expect(sharing.sort()).toEqual(['CheckBoxChecked', 'CheckboxChecked']);
  });

  it('finds icons by names from data', () => {
    expect(findIcon('EscalationtaskIcon')).toBe(IconRegistry.EscalationtaskIcon);
    expect(['close', 'constructor', '__proto__', '', undefined, 7].map(findIcon)).toEqual(
      Array(6).fill(undefined),
    );
  });

  it("takes the caller's size and colour, and has its own", () => {
    const { Close } = IconRegistry;
    const view = render(<Close />);
    const own = view.UNSAFE_getByType(Path).props.fill;
    expect(view.UNSAFE_getByType(Svg).props).toMatchObject({ width: 24, height: 24 });
    view.rerender(<Close width={12} height={10} fill="#123456" />);
    expect(view.UNSAFE_getByType(Svg).props).toMatchObject({ width: 12, height: 10 });
    expect(view.UNSAFE_getByType(Path).props.fill).toBe('#123456');
    view.rerender(<Close fill="" />);
    expect(view.UNSAFE_getByType(Path).props.fill).toBe(own);
  });
});
