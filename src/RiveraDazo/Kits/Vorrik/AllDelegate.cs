namespace RiveraDazo.Kits.Vorrik;

/// <summary>What typed events carry.</summary>
public class AllDelegate
{
    public struct GameEntry
    {
        public int currentLevel;
    }
}
