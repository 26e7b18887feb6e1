namespace RiveraDazo.TableFootball;

/// <summary>Marks the trigger behind a goal line.</summary>
public class Goal : Component
{
    /// <summary>The player's own goal.</summary>
    public bool IsOur = true;
}
