namespace vuskPimzoDTZEnter;

/// <summary>One level: who comes, and the coins that the player begins with.</summary>
public class LevelWave : Component
{
    public int level = 1, defaultCoin = 666;
    public EnemyWave[] Waves = [];
}
