namespace RuduvOdururoEnter;

/// <summary>Fills its rectangle with the board, however many places that has.</summary>
public class BoardFit : Component
{
    public LayoutBox board;

    /// <summary>How much a small board may grow.</summary>
    public float largest = 1.4f;
    (int, int) fitted;

    public override void LateUpdate()
    {
        if (fitted == (board.maxCol, board.maxRow) || board.maxCol == 0) return;
        fitted = (board.maxCol, board.maxRow);
        Rect area = ((Rectangle)transform).rect;
        float size = Math.Min(largest, Math.Min(area.width / (board.w * board.maxCol), area.height / (board.h * board.maxRow)));
        board.transform.localScale = Vector3.one * size;
        board.transform.localPosition = new Vector3(0, board.h * (board.maxRow - 1) / 2 * size, 0);
    }
}
