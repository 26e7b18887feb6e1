namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>A level of the hunt.</summary>
public struct sEatFishLevelConfig
{
    public int index, levelIndex;

    /// <summary>All numbers are shown so many times as large.</summary>
    public int MG;
}
