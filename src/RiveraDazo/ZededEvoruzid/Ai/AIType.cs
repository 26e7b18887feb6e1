namespace ZizedOzoziru.QoppGame;

/// <summary>The steps of a target's script.</summary>
public enum AIType
{
    Dodge, Flash, Move,
    /// <summary>No step at all.</summary>
    Start,
    Delay, JumpTree,
}
