namespace vusk.DozevuZer;

/// <summary>Where enemies appear. Scripts read it.</summary>
public class EnemyRangePart : Component
{
    public EnemyType enemyType;
    public int waveTime = 1;
    public bool CanMove = true;
}
