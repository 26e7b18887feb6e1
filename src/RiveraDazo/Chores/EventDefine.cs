namespace Chores;

/// <summary>The events of the game's <see cref="EventManager"/>.</summary>
public static class EventDefine
{
    public const int Defeat = 100, Win = 101;

    /// <summary>The first press of a level.</summary>
    public const int Start = 102;

    /// <summary>Cleans at a <see cref="RayHit"/>.</summary>
    public const int StartClean = 103;
    public const int TriggerCollectable = 104;
}
