namespace RuduvOdururoEnter;

/// <summary>The places of the board, in three rows at most; each row lies in the middle.</summary>
public class LayoutBox : Component
{
    const int Rows = 3;

    public List<Box> boxes = new();

    /// <summary>Of the last layout.</summary>
    public int maxCol, maxRow;

    /// <summary>Of a cell.</summary>
    public float w = 173, h = 140;

    /// <summary>Of the place that was laid last.</summary>
    public int row, col;
    public float x, y;

    IEnumerable<Box> active => boxes.Where(b => b.gameObject.activeSelf);

    public override void Awake()
    {
        foreach (Box box in boxes) box.gameObject.SetActive(false);
    }

    public void RefreshLayout()
    {
        List<Box> laid = active.ToList();
        if (laid.Count == 0) return;
        maxCol = (laid.Count + Rows - 1) / Rows;
        maxRow = (laid.Count + maxCol - 1) / maxCol;
        for (int i = 0; i < laid.Count; i++)
        {
            (row, col) = (i / maxCol, i % maxCol);
            int held = Math.Min(maxCol, laid.Count - row * maxCol);
            (x, y) = (w * col - w * held / 2 + w / 2, -h * row);
            laid[i].transform.localPosition = new Vector3(x, y, 0);
        }
    }

    /// <summary>Null when all are taken. The first one, until the player has learnt to merge; then any.</summary>
    public Box GetEmptyBox()
    {
        List<Box> free = active.Where(b => b.IsEmpty()).ToList();
        if (free.Count == 0) return null;
        return free[BaseGuide.IsDone(GuideId.SynthesisTank) ? Chance.Range(0, free.Count) : 0];
    }

    /// <summary>Null when there is none.</summary>
    public List<Box> GetNotEmptyBox()
    {
        List<Box> taken = active.Where(b => b.IsNotEmpty()).ToList();
        return taken.Count == 0 ? null : taken;
    }
}
