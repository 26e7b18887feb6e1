namespace RiveraDazo.ZadeDud;

/// <summary>Which game a level plays, and which of that game's levels.</summary>
public struct MainLevelConfig
{
    public int LevelIndex;

    /// <summary>A <see cref="ZadeDudGameType"/>.</summary>
    public int type;
}
