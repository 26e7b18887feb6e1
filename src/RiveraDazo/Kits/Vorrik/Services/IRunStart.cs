namespace RiveraDazo.Kits.Vorrik;

/// <summary>The manager of a game's progress, which the player's first tap sets going.</summary>
public interface IRunStart
{
    /// <summary>The name of its state machine's state.</summary>
    string currentState { get; }
    void FireBeginRun();
}
