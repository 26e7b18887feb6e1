namespace RiveraDazo.TableFootball;

/// <summary>A step at the start of a match.</summary>
public interface IQueueNode
{
    bool Compeleted { get; }

    /// <summary>Whether the match may begin anew while the step runs.</summary>
    bool AllowReset { get; }

    /// <summary>Whether clock and ball run during the step.</summary>
    bool AllowPlay { get; }

    void OnEnter(ref GameData gameData);
    void OnUpdate(ref GameData gameData);
    void OnLeave(ref GameData gameData);
}
