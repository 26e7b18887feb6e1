namespace ZizedOzoziru.QoppGame;

/// <summary>Whatever takes part in a battle. It may follow a script.</summary>
public class BattleObjectBehaviour : Component
{
    protected BattleAIBehaviour _aiBehaviour;

    public BattleManagerBehaviour BattleMgr { get; set; }

    public virtual void Pause()
    {
        if (_aiBehaviour != null) _aiBehaviour.SetRun(false);
    }

    public virtual void Resume()
    {
        if (_aiBehaviour != null) _aiBehaviour.SetRun(true);
    }

    /// <param name="aiStr">The text of its script.</param>
    /// <param name="isRepeat">It begins anew after its last step.</param>
    public void ToConfigAI(string aiStr, bool isRepeat)
    {
        _aiBehaviour = this.FindOrAdd<BattleAIBehaviour>();
        _aiBehaviour.ParseAIData(aiStr);
        _aiBehaviour.SetRepeat(isRepeat);
    }
}
