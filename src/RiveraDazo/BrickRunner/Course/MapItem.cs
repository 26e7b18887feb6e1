namespace BrickRunnerEnter;

/// <summary>A piece of the course.</summary>
public class MapItem : Component
{
    public MapCellType type;

    /// <summary>Its length.</summary>
    public int h;

    /// <summary>How far the next piece lies aside.</summary>
    public int offX;

    /// <summary>Rows of boards: x and z of the first, 0 for a row along x or else along z, and how many.</summary>
    public List<Vector4> dimianPoss = new();
    public List<CubeHoleNEW> cubeHoleNews = new();
    public Vector3 tempPos = new(0, 0.1f, 0);

    public void InitDiMian()
    {
        if (type == MapCellType.Bridge)
        {
            foreach (CubeHoleNEW gap in cubeHoleNews) gap.Reset();
            return;
        }
        foreach (Vector4 row in dimianPoss)
        {
            (tempPos.x, tempPos.z) = (row.x, row.y);
            for (int laid = 0; laid < row.w; laid++)
            {
                DimianPool.instance.CreateItem(0, transform, tempPos);
                if (row.z == 0) tempPos.x++;
                else tempPos.z++;
            }
        }
    }
}
