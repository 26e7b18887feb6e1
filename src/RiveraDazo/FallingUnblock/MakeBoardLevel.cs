namespace FallingUnblock;

/// <summary>Lays out the cells of a board, row by row from below.</summary>
public class MakeBoardLevel : Component
{
    public int width = 8, height = 10;
    public GameObject blockPrefab;

    /// <summary>From one cell to the next.</summary>
    public float nextBlockWidth = 1, nextBlockHeight = 1;
    public List<GameObject> blocks = new();

    public override void Awake()
    {
        for (int i = 0; i < width * height; i++)
        {
            GameObject cell = Copy(blockPrefab, transform);
            cell.transform.localPosition = new Vector3(i % width * nextBlockWidth, i / width * nextBlockHeight, 0);
            blocks.Add(cell);
        }
    }
}
