/*
 * Pairs a monster type with its template; SceneGen.InitData indexes the pairs.
 */
namespace RunAndShootEnter;

[Serializable]
public class MonsterStruct
{
    public MonsterType type;
    public GameObject prefab;
}
