namespace vuskPimzoZadiEnter;

public static class LevelController
{
    /// <summary>The level that the next root object sets up.</summary>
    public static int levelId = 1;
}
