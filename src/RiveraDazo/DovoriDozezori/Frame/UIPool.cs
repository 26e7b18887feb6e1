/*
 * Copies the prefab at the given index under a target, then sets local scale and pose anew,
 * whatever the prefab had.
 */
namespace DovoriDozezoriEnter;

public class UIPool : Factory<UIPool, UIPoolItem>
{
    Vector3 startV3 = Vector3.zero, scaleV3 = Vector3.one;
    Rotation startQu = Rotation.identity;

    public GameObject CreateItem(int index, Transform target)
    {
        GameObject made = Copy(itemPrefab[index], target);
        made.transform.localScale = scaleV3;
        made.transform.SetLocalPose(startV3, startQu);
        return made;
    }
}
