namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>A stage in the growth of a family of fish.</summary>
public struct sFishLevelConfig
{
    public int groupid, id;

    /// <summary>The number with which a fish begins here, and the one at which it leaves; below 1 it stays.</summary>
    public int grade, nextgrade;
    public int nextid;

    /// <summary>Percent.</summary>
    public int scale;

    /// <summary>Hundredths of a unit a second.</summary>
    public float speed;

    /// <summary>In <see cref="FishSuitCache"/>.</summary>
    public int skeleMecaimID;
}
