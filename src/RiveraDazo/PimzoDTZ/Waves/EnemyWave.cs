/*
 * One wave: a wait, then its enemySpawns, which LevelEnemyManager sends one after the other.
 */
namespace vuskPimzoDTZEnter;

[Serializable]
public class EnemyWave
{
    /// <summary>Seconds before it.</summary>
    public float wait = 3;
    public EnemySpawn[] enemySpawns = [];
}
