/*
 * Pairs an object with a distance as plain serializable data.
 */
namespace StackLadderEnter;

[Serializable]
public class SplineItemInfo
{
    public GameObject item;
    public float distance;
}
