namespace SeparateAnimals;

/// <summary>A level file.</summary>
[Serializable]
public class LvList
{
    /// <summary>In the order in which they are placed.</summary>
    public List<lvInfo> mLvInfo = new();
}
