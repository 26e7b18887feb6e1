namespace StackLadderEnter;

/// <summary>Gives the run its own sky, and gives the client's back.</summary>
public class BattleMgr : Singleton<BattleMgr>
{
    public BattleState state;

    /// <summary>The sky from before the game. (The name is fixed.)</summary>
    public Material defauktMat;

    public void Init()
    {
        defauktMat = Surroundings.sky;
        Surroundings.sky = LocalAssetMgr.Instance.Load_Material("skyBox");
    }

    public void Clear()
    {
        Surroundings.sky = defauktMat;
        defauktMat = null;
        state = BattleState.Wait;
    }

    public void StartBattle()
    {
        PlayerMgr.Instance.StartBattle();
        state = BattleState.Game;
    }
}
