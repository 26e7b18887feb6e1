namespace DedoDaDazu;

/// <summary>The scenery of a level: where the giant waits, and the way to him.</summary>
public class MapController : Component
{
    public Transform MeleeEnemyPos;
    public List<Transform> MeleePlayerPos = new();

    /// <summary>For a duel from afar.</summary>
    public Transform RangedEnemyPos;
    public List<Transform> RangedPlayerPos = new();

    /// <summary>The ground of every box.</summary>
    public Sprite drawBoxSprite;
}
