namespace DovoriDozezoriEnter;

/// <summary>Marks the place of an enemy, or of a thing that breaks, in a board.</summary>
public class NoShowAIEnemy : Component
{
    public AiEnemyItemInfo aiEnemyItemInfo = new();

    /// <summary>An enemy; otherwise a thing.</summary>
    public bool moveBool = true;
}
