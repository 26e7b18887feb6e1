/*
 * Pairs a prop type with the template that PropsSpawner copies.
 */
namespace RunAndShootEnter;

[Serializable]
public class PropStruct
{
    public PropType type;
    public GameObject prefab;
}
