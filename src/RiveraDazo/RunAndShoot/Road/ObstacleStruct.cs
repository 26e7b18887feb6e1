/*
 * Pairs an obstacle type with the template that ObstacleSpawner copies.
 */
namespace RunAndShootEnter;

[Serializable]
public class ObstacleStruct
{
    public ObstacleType type;
    public GameObject prefab;
}
