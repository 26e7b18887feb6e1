namespace vuskdazudevuvcn;

/// <summary>Keeps the floor and a strip around it in the part of the picture that the panels leave free.</summary>
public class BenchCamera : Component
{
    /// <summary>The free part: its size and the way from the picture's middle to its own, in pixels of a picture 1920 high.</summary>
    public Vector2 space, middle;
    public float margin = 1;

    static CubeInfo level => CubeInfo.instance;

    (int, int, int, int) shown;

    public override void LateUpdate()
    {
        int top = CubeInfo.maxRow, bottom = -1, left = CubeInfo.maxCol, right = -1;
        for (int row = 0; row < CubeInfo.maxRow; row++)
            for (int col = 0; col < CubeInfo.maxCol; col++)
            {
                if (level.mapDiKuai[row, col] == null || level.gridBase[row, col] == CubeInfo.NoFloor) continue;
                (top, bottom, left, right) = (Math.Min(top, row), Math.Max(bottom, row), Math.Min(left, col), Math.Max(right, col));
            }
        if (bottom < 0 || shown == (top, bottom, left, right)) return;
        bool isFirst = shown == default;
        shown = (top, bottom, left, right);

        float lean = transform.up.z;
        float pixels = MathF.Min(space.x / (bottom + 1 - top + 2 * margin), space.y / ((right + 1 - left + 2 * margin) * lean));
        Vector3 board = new((top + bottom + 1) / 2f, 0, (left + right + 1) / 2f);
        Vector3 place = board - transform.right * (middle.x / pixels) - transform.up * (middle.y / pixels) - transform.forward * 40;
        float seconds = isFirst ? 0 : 0.4f;
        transform.TweenPosition(place, seconds);
        GetComponent<Camera>().TweenSize(960 / pixels, seconds);
    }
}
