/*
 * Keeps boxes together with the height at which `BlockObj.Initialize` found them.
 */
namespace FallingUnblock;

[Serializable]
public class BottomObj
{
    public List<GameObject> objs = new();
    public float positionY;
}
