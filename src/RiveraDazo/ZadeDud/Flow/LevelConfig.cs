namespace RiveraDazo.ZadeDud;

/// <summary>A level of one game.</summary>
public struct LevelConfig
{
    public int LevelIndex;

    /// <summary>By which the numbers of its fish are multiplied.</summary>
    public float mg;
}
