namespace vuskdazudevuvcn;

/// <summary>Square cells on the ground, for <see cref="AStarPathfinder"/>. A cell's y lies along the world's z.</summary>
public class GridSystem : Component
{
    public int gridWidth = 9, gridHeight = 9;
    public float cellSize = 1;
    public PathNode[,] grid;

    public override void Awake() => InitializeGrid();

    public void InitializeGrid()
    {
        grid = new PathNode[gridWidth, gridHeight];
        for (int x = 0; x < gridWidth; x++)
            for (int y = 0; y < gridHeight; y++) grid[x, y] = new PathNode { x = x, y = y };
    }

    // Kept: the search asks the cells themselves.
    public bool IsPositionWalkable(Vector2Int gridPos) => true;

    public Vector2Int WorldToGrid(Vector3 worldPos) => new((int)MathF.Floor(worldPos.x / cellSize), (int)MathF.Floor(worldPos.z / cellSize));

    /// <summary>The middle of a cell.</summary>
    public Vector3 GridToWorld(Vector2Int gridPos) => new((gridPos.x + 0.5f) * cellSize, 0, (gridPos.y + 0.5f) * cellSize);
}
