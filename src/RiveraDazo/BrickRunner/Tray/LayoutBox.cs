namespace BrickRunnerEnter;

/// <summary>The places of the tray, in three rows at most; each row lies in the middle.</summary>
public class LayoutBox : Component
{
    const int Rows = 3;

    public static LayoutBox instance;

    public List<Box> boxes = new();

    /// <summary>Of a place.</summary>
    public float w = 173, h = 173;

    /// <summary>Of the last layout, and the place that was laid last.</summary>
    public int maxCol, maxRow, row, col;
    public float x, y;

    IEnumerable<Box> used => boxes.Where(b => b.gameObject.activeSelf);

    public override void Awake()
    {
        instance = this;
        foreach (Box box in boxes) box.gameObject.SetActive(false);
    }

    public void RefreshLayout()
    {
        Box[] laid = [.. used];
        if (laid.Length == 0) return;
        maxCol = (laid.Length + Rows - 1) / Rows;
        maxRow = (laid.Length + maxCol - 1) / maxCol;
        for (int i = 0; i < laid.Length; i++)
        {
            (row, col) = Math.DivRem(i, maxCol);
            int inRow = Math.Min(maxCol, laid.Length - row * maxCol);
            (x, y) = (w * col - w / 2 * (inRow - 1), -h * row);
            laid[i].transform.localPosition = new Vector3(x, y, 0);
        }
        // The halves of a merge part over the neighbours, so they lie above all places.
        foreach (Box box in laid) box.img1.transform.parent.SetParent(transform, true);
    }

    /// <summary>Any free place, or null.</summary>
    public Box GetEmptyBox()
    {
        Box[] free = [.. used.Where(b => b.IsEmpty())];
        return free.Length == 0 ? null : free[Chance.Range(0, free.Length)];
    }

    /// <summary>All places with a board, or null.</summary>
    public List<Box> GetNotEmptyBox()
    {
        List<Box> taken = [.. used.Where(b => b.IsNotEmpty())];
        return taken.Count == 0 ? null : taken;
    }
}
