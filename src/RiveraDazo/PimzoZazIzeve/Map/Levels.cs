namespace ZAZIzeves.MapScripts;

/// <summary>Tells which level was chosen on the map, and which one the player has come to.</summary>
public static class Levels
{
    public static event EventHandler<LevelReachedEventArgs> LevelSelected, LevelReached;

    internal static void Select(object sender, int number) => LevelSelected?.Invoke(sender, new LevelReachedEventArgs(number));
    internal static void Reach(object sender, int number) => LevelReached?.Invoke(sender, new LevelReachedEventArgs(number));
}
