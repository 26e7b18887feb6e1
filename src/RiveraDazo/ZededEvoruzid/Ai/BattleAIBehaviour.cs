namespace ZizedOzoziru.QoppGame;

/// <summary>Runs a target's script, step by step.</summary>
public class BattleAIBehaviour : Component
{
    readonly List<BattleAI> _aiList = new();

    /// <summary>It begins anew after the last step.</summary>
    bool _repeat;
    bool _bRun;
    int _aiIndex;

    /// <summary>Adds the steps of a script.</summary>
    public void ParseAIData(string dataJson)
    {
        foreach (BattleAIItem item in RecordJson.Read<BattleAIData>(dataJson).aiItems)
            if (Make(item) is { } step) AddBattleAI(step);
    }

    static BattleAI Make(BattleAIItem item) => item.aiType switch
    {
        AIType.Dodge => new BattleDodgeAI(RecordJson.Read<DodgeAIData>(item.aiJson)),
        AIType.Flash => new BattleFlashAI(RecordJson.Read<FlashAIData>(item.aiJson)),
        AIType.Move => new BattleMoveAI(RecordJson.Read<MoveAIData>(item.aiJson)),
        AIType.Delay => new BattleDelayAI(RecordJson.Read<DelayAIData>(item.aiJson)),
        AIType.JumpTree => new BattleTreeAI(RecordJson.Read<TreeAIData>(item.aiJson)),
        _ => null,
    };

    public void AddBattleAI(BattleAI battleAI) => _aiList.Add(battleAI);

    /// <summary>The present step; none after the last one.</summary>
    public BattleAI GetActiveAI() => _aiIndex < _aiList.Count ? _aiList[_aiIndex] : null;

    public void SetRepeat(bool bRepeat) => _repeat = bRepeat;
    public void SetRun(bool bRun) => _bRun = bRun;

    /// <summary>Goes on to the next step if the present one is done.</summary>
    public bool CheckIsDone()
    {
        if (!_aiList[_aiIndex].IsDone()) return false;
        _aiIndex++;
        if (_aiIndex < _aiList.Count || !_repeat) return true;
        _aiIndex = 0;
        _aiList.ForEach(static step => step.Reset());
        return true;
    }

    public override void Update()
    {
        if (!_bRun || GetActiveAI() is not { } step || CheckIsDone()) return;
        if (step.GetTarget() == null) step.StartWithTarget(gameObject);
        step.Step(Clock.deltaTime);
    }
}
