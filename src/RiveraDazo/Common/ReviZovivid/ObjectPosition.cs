/*
 * Tags an object with an enemy type, Red unless it is set.
 */
namespace vusk.ReviZovivid;

public class ObjectPosition : Component
{
    public EnemyType enemyType;
}
