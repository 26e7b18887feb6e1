namespace RunAndShootEnter;

/// <summary>For authors: lays out a grid of cells.</summary>
public class GenerateRoadCellTool : Component
{
    /// <summary>Metres from cell to cell.</summary>
    const float Step = 3;

    public GameObject cellPrefab;
    public int row, column;

    public void SyncGenerateRoad()
    {
        for (int i = 0; i < row; i++)
            for (int j = 0; j < column; j++) Copy(cellPrefab, new Vector3(Step * i, 0, Step * j), Rotation.identity, transform).SetActive(true);
    }
}
