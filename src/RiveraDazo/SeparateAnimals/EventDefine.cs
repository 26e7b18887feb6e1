namespace SeparateAnimals;

/// <summary>The events of the game's <see cref="EventManager"/>.</summary>
public static class EventDefine
{
    /// <summary>The round begins anew: everybody goes back to where they were.</summary>
    public const int Battle_Reset = 101;
}
