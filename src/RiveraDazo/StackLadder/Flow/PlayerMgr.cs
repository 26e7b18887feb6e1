namespace StackLadderEnter;

/// <summary>Nothing of the player's waits for the run; <see cref="PlayerCtrl"/> drives the rider.</summary>
public class PlayerMgr : Singleton<PlayerMgr>
{
    public void Init() { }
    public void Clear() { }
    public void StartBattle() { }
}
