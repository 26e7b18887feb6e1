/*
 * Each time it is enabled, copies the monster that SceneGen lists for its type under itself, at
 * its own origin.
 */
namespace RunAndShootEnter;

/// <summary>Puts a monster where it stands.</summary>
public class MonsterSpawner : Component
{
    public MonsterType type;

    public override void OnEnable() => SpawnerPrefab();

    public void SpawnerPrefab() => Copy(SceneGen.Instance.dicMonster[type], transform).transform.localPosition = Vector3.zero;
}
