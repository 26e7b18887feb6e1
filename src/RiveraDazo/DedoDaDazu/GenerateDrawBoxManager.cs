namespace DedoDaDazu;

/// <summary>Lays out the board of the level around its own place.</summary>
public class GenerateDrawBoxManager : Component
{
    /// <summary>The last of the units; they stand first among the props.</summary>
    const PropName LastUnit = PropName.Enemy_10;

    /// <summary>Row by row, from the left.</summary>
    [NotStored] public List<DrawBox> allDrawBoxs = new();

    /// <summary>Boxes come from their pool.</summary>
    public GameObject drawBoxPrefab;
    [NotStored] public int line, column;

    /// <summary>Metres from one row to the next, and from one column.</summary>
    public float lineInterDis, columnInterDis;

    public static bool IsUnit(PropName prop) => prop <= LastUnit;

    public void StartGame()
    {
        // At once, or a finger would still find them in this frame. A stone has left its box.
        foreach (DrawBox box in allDrawBoxs) DestroyNow(box.gameObject);
        foreach (Stone stone in GetComponentsInChildren<Stone>(true)) DestroyNow(stone.gameObject);
        allDrawBoxs.Clear();

        List<List<PropName>> board = CSVManager.Instance.drawArea;
        (line, column) = (board.Count, board[0].Count);
        float top = First(line, lineInterDis), left = -First(column, columnInterDis);
        for (int i = 0; i < line; i++)
            for (int j = 0; j < column; j++)
            {
                if (j >= board[i].Count)
                {
                    string wrong = $"j越界 CSVManager.Instance.drawArea[{i}].Count = {board[i].Count}";
                    Log.Error(wrong);
                    throw new InvalidOperationException(wrong);
                }
                if (board[i][j] != PropName.Null) Add(board[i][j], i, j, new Vector3(left + columnInterDis * j, top - lineInterDis * i, 0));
            }
        foreach (DrawBox box in allDrawBoxs)
        {
            box.Init();
            if (IsUnit(box.propName)) GameManager.Instance.player = box.GetComponentInChildren<Player>();
        }
    }

    /// <summary>How far the first of so many lies before the middle.</summary>
    public static float First(int count, float apart) => apart * (count / 2) - (count % 2 == 0 ? apart * 0.5f : 0);

    void Add(PropName prop, int row, int place, Vector3 at)
    {
        // Weapons look as this hero wields them, so he must be known before any is made.
        if (IsUnit(prop)) GameManager.Instance.playerName = prop;
        GameObject made = ObjectPoolManager.Instance.Spawn("DrawBox");
        made.transform.SetParent(transform, false);
        made.name = made.name.Split('(')[0] + "_" + row + "_" + place;
        var box = made.GetComponent<DrawBox>();
        (box.line, box.column, box.propName) = (row, place, prop);
        allDrawBoxs.Add(box);
        made.transform.localPosition = at;
    }
}
