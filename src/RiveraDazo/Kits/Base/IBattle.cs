namespace RiveraDazo.Kits;

/// <summary>What a <see cref="BattleEntry{T}"/> leads.</summary>
public interface IBattle
{
    bool isOver { get; }

    /// <summary>Stops everybody, and then fails the game itself.</summary>
    void OnQuit();

    void ResetBattle();
}
