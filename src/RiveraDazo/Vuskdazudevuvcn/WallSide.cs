namespace vuskdazudevuvcn;

/// <summary>A wall of a tile that can be clicked.</summary>
public class WallSide : Component
{
    public DiKuai tile;
    public int side;

    public override void OnPointerDown(PointerEvent e) => tile.ClickWall(side);
}
