namespace Engine;

/// <summary>When a camera plays recorded commands.</summary>
public enum CommandMoment
{
    /// <summary>After its picture was cleared.</summary>
    BeforeOpaque,
    AfterOpaque,
    BeforeImageEffects,
    AtEnd,
}
