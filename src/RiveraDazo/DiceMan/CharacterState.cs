namespace DiceMan;

public enum CharacterState
{
    Null, Idle, Run, Push, Pull,

    /// <summary>The match is decided.</summary>
    Over,
    Fall,
}
