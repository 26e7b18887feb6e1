namespace ZoraVurEzororu;

/// <summary>After a wave: choose one of three powers.</summary>
// Stands in until there are powers: the next wave comes at once.
public class SelectivePowerPanel : YBasePanel
{
    public override void Show()
    {
        UIManager.Instance.TryGetPanel(out ReadyPanel ready, true);
        GameManager.Instance.ChangeState(GameState.Buy);
        if (!EnemyManager.Instance.UnlockAreaIfCan(() => ready.AutoStartGameDelay(3))) ready.AutoStartGameDelay(3);
    }
}
