namespace ZoraVurEzororu;

/// <summary>Lies over the field: coins fly on it, and a beaten wave is celebrated.</summary>
// Stands in until there are coins and a choice of powers: who falls pays at once, and the next wave comes by itself.
public class VictoryPanel : YBasePanel
{
    [NotStored] public int addMoneyNumber, currentWaveEnemyNumber;

    /// <summary>What the wave pays, in equal shares.</summary>
    public void SetAwardNumberOnWaveVictory(int number, int currentWaveEnemyNumber) => (addMoneyNumber, this.currentWaveEnemyNumber) = (number, currentWaveEnemyNumber);
    public void SetAddMoneyNumber(int number) => addMoneyNumber = number;

    /// <summary>For one who fell there in the world.</summary>
    public void AddOneCoin(float x, float y)
    {
        if (currentWaveEnemyNumber > 0) GameManager.Instance.moneyNumber += addMoneyNumber / currentWaveEnemyNumber;
    }

    public void Victory(bool isLevelWin)
    {
        if (isLevelWin) return;
        UIManager.Instance.TryGetPanel(out ReadyPanel ready, true);
        GameManager.Instance.ChangeState(GameState.Buy);
        if (!EnemyManager.Instance.UnlockAreaIfCan(() => ready.AutoStartGameDelay(3))) ready.AutoStartGameDelay(3);
    }
}
