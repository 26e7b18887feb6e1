/*
 * Passes requests for traps and pads on to the factory's CopyAt.
 */
namespace DovoriDozezoriEnter;

public class ItemObsPool : Factory<ItemObsPool, ItemObs>
{
    public GameObject CreateItem(int index, GameObject startObj, Transform target) => CopyAt(index, startObj, target);
}
