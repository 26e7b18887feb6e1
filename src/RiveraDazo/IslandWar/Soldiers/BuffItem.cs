using static IslandVaz.GameDefine;

namespace IslandVaz;

public class BuffItem
{
    /// <summary>Seconds that are left.</summary>
    public float duration;

    /// <summary>Who has caused it.</summary>
    public ESoliderType soliderType;
    public int val;

    /// <summary>The value is a percentage.</summary>
    public bool isPercent;
}
