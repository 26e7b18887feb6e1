/*
 * Passes requests for obstacles on to the factory's CopyAt.
 */
namespace DovoriDozezoriEnter;

public class ObstaclesPool : Factory<ObstaclesPool, Obstacles>
{
    public GameObject CreateItem(int index, GameObject startObj, Transform target) => CopyAt(index, startObj, target);
}
