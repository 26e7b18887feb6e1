namespace WeaponStormEnter;

/// <summary>Knows whether the battle goes on, and in which part of the road.</summary>
public class BattleMgr : Singleton<BattleMgr>
{
    public BattleState state;

    /// <summary>From 1.</summary>
    public int Part;

    public void Init() => Send.RegisterMsg(SendType.ToNextPart, OnToNextPart);

    public void Clear()
    {
        state = BattleState.Wait;
        Send.UnregisterMsg(SendType.ToNextPart, OnToNextPart);
    }

    public void StartBattle()
    {
        Part = 1;
        PlayerMgr.Instance.StartBattle();
        state = BattleState.Game;
    }

    void OnToNextPart(object[] _) => Part++;
}
