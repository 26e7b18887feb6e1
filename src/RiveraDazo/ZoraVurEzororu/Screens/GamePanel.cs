namespace ZoraVurEzororu;

/// <summary>The top: level, wave, wall, enemies, money, and the pause button.</summary>
public class GamePanel : YBasePanel
{
    /// <summary>Coins fly to it.</summary>
    public Rectangle coinIcon => null;
    public Rectangle coinParent => null;

    public void UpdatePlayerHPUI(float currentHp, float maxHp) { }
    public void UpdateEnemyNumberUI(int number) { }
    public void UpdateWaveNumber(int currentWave, int totalWave) { }
}
