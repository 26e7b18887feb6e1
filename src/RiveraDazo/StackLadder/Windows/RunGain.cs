namespace StackLadderEnter;

/// <summary>Says after a won run what it brought: its coins, times the stair that he reached.</summary>
[Requires(typeof(Label))]
public class RunGain : Component
{
    public override void OnEnable() => GetComponent<Label>().text = "";

    public override void Update()
    {
        BattleCtrl run = BattleCtrl.Instance;
        bool isWon = GameStateMgr.Instance.curState == GameState.GameOver && run.battleSuccess;
        GetComponent<Label>().text = isWon ? $"{run.getCoin} × {run.rewardMul:0} = {run.getCoin * run.rewardMul:0}" : "";
    }
}
