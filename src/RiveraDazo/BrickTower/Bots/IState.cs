namespace BrickTower;

/// <summary>What a bot is about.</summary>
public interface IState
{
    void OnEnter();

    /// <summary>Every frame.</summary>
    void OnUpdate();
    void OnExit();
}
