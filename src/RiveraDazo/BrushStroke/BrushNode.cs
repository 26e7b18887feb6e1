/*
 * Keeps one slide of the brush: where it began, its direction, the image of its paint and the
 * blocks it broke. The constructor moves the image's pivot to the edge where the slide starts, so
 * that MoveTo, by changing nothing but the size, lengthens the paint one way. MoveBack shrinks it
 * to one cell again and then destroys the image.
 */
namespace BrushStrokeEnter;

/// <summary>The paint of one slide. It grows out of the cell in which the slide began.</summary>
public class BrushNode
{
    const float Half = LevelEnter.UI_Cell / 2f;

    readonly LevelEnter levelEnter;
    readonly Image imgNode;
    readonly int posX, posY;
    readonly LevelEnter.Dir curDir;
    int posMoveToX, posMoveToY;

    /// <summary>The cells of the blocks that this slide broke.</summary>
    public List<int> zuDangList = new();

    /// <summary>
    /// The image may be null here and in Destory, but SetPivot, color and the moves need one.
    /// </summary>
    public BrushNode(LevelEnter levelEnter, Image imgNode, LevelEnter.Dir dir, int x, int y, int zuDang)
    {
        (this.levelEnter, this.imgNode, curDir, posX, posY) = (levelEnter, imgNode, dir, x, y);
        AddZuDang(zuDang);
        if (imgNode != null) SetPivot(dir);
    }

    public LevelEnter.Dir GetDir() => curDir;
    public Color color { set => imgNode.color = value; }

    public int GetX() => posX;
    public int GetY() => posY;

    /// <param name="index">Below 0 it is none.</param>
    public void AddZuDang(int index) { if (index >= 0) zuDangList.Add(index); }

    /// <summary>
    /// A new pivot alone would displace the image, so the position shifts by half a cell to match:
    /// for Right the pivot goes to the left edge and the position half a cell left. This holds for
    /// a centred pivot, so call it once.
    /// </summary>
    public void SetPivot(LevelEnter.Dir dir)
    {
        Rectangle place = imgNode.rectangle;
        (Vector2 pivot, Vector2 shift) = dir switch
        {
            LevelEnter.Dir.Left => (new Vector2(1, 0.5f), new Vector2(Half, 0)),
            LevelEnter.Dir.Up => (new Vector2(0.5f, 0), new Vector2(0, -Half)),
            LevelEnter.Dir.Down => (new Vector2(0.5f, 1), new Vector2(0, Half)),
            LevelEnter.Dir.Right => (new Vector2(0, 0.5f), new Vector2(-Half, 0)),
            _ => (Vector2.zero, -place.anchoredPosition),
        };
        Vector2 at = place.anchoredPosition + shift;
        place.pivot = pivot;
        place.anchoredPosition = at;
    }

    void Resize(Vector2 size, Action end = null)
    {
        Rectangle place = imgNode.rectangle;
        // A slide runs along one axis, so the other difference is 0. MoveBack leaves the target as
        // it was and so takes as long as the way out.
        int across = Math.Abs(posMoveToX - posX), cells = across >= 1 ? across : Math.Abs(posMoveToY - posY);
        Tweens.To(() => place.sizeDelta, s => place.sizeDelta = s, size, LevelEnter.SlideTime(cells)).TiedTo(imgNode.gameObject).OnEnd(end);
    }

    /// <summary>
    /// Adds to the present size: from x = 1 to x = 4 an image of one cell grows by 3 to 4 cells.
    /// </summary>
    public void MoveTo(int cellX, int cellY)
    {
        (posMoveToX, posMoveToY) = (cellX, cellY);
        Resize(imgNode.rectangle.sizeDelta + new Vector2(Math.Abs(cellX - posX), Math.Abs(cellY - posY)) * LevelEnter.UI_Cell);
    }

    /// <summary>
    /// The list of blocks stays filled, as TakeBack reads it after this call.
    /// </summary>
    public void MoveBack() => Resize(Vector2.one * LevelEnter.UI_Cell, OnBackComplete);
    public void OnBackComplete() => Destroy(imgNode.gameObject);

    public void Destory()
    {
        if (imgNode == null) return;
        Destroy(imgNode.gameObject);
        zuDangList.Clear();
    }
}
