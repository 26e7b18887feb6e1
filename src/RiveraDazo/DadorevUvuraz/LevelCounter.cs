namespace DadorevUvurazEnter;

/// <summary>How many levels were begun since the client started.</summary>
public static class LevelCounter
{
    public static int count { get; private set; }

    public static void Count() => count++;
}
