namespace DovoriDozezoriEnter;

/// <summary>Marks what belongs to an enemy.</summary>
public class AIEnemyTrigger : Component
{
    public AIEnemy aiEnemy;
    public float desObst = 1;
}
