namespace ZoraVurEzororu;

/// <summary>Lies over the field: coins fly on it, and a beaten wave is celebrated.</summary>
public class VictoryPanel : YBasePanel
{
    /// <summary>What the wave pays, in equal shares.</summary>
    public void SetAwardNumberOnWaveVictory(int number, int currentWaveEnemyNumber) { }
    public void SetAddMoneyNumber(int number) { }

    /// <summary>For one who fell there in the world.</summary>
    public void AddOneCoin(float x, float y) { }

    // Stands in until there is a choice of powers: the next wave comes at once.
    public void Victory(bool isLevelWin)
    {
        if (isLevelWin) return;
        UIManager.Instance.TryGetPanel(out ReadyPanel ready, true);
        GameManager.Instance.ChangeState(GameState.Buy);
        if (!EnemyManager.Instance.UnlockAreaIfCan(() => ready.AutoStartGameDelay(3))) ready.AutoStartGameDelay(3);
    }
}
