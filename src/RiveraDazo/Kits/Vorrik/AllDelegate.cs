namespace RiveraDazo.Kits.Vorrik;

/// <summary>What typed events carry.</summary>
public static class AllDelegate
{
    public struct GameEntry
    {
        public int currentLevel;
    }
}
