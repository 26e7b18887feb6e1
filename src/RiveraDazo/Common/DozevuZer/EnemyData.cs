/*
 * Tells whether an enemy is in view, as its VisibleOrInvisible last noted.
 */
namespace vusk.DozevuZer;

public class EnemyData : Component
{
    public VisibleOrInvisible mVisibleOrInvisible;
    public bool isVisible => mVisibleOrInvisible.isVisible;
}
