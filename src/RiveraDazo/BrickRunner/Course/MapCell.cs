namespace BrickRunnerEnter;

/// <summary>A piece of a level's course.</summary>
[Serializable]
public class MapCell
{
    public MapCellType type;

    /// <summary>The variant.</summary>
    public string str = "";

    /// <summary>Mirrored.</summary>
    public bool isRot;
}
