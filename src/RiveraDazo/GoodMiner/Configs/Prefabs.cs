namespace GoodMiner;

public static class Prefabs
{
    /// <summary>Templates come from <see cref="PrefabConfig"/>; nothing is left to load here.</summary>
    public static void Load() { }
}
