/*
 * A bare holder of one template, with no behaviour of its own.
 */
namespace StackLadderEnter;

public class PrefabInfo
{
    public GameObject prefab;
}
