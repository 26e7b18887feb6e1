namespace RunAndShootEnter;

/// <summary>Puts an obstacle of the road's own kinds here.</summary>
public class ObstacleSpawner : Component
{
    public ObstacleType type;

    public override void OnEnable() => SpawnerPrefab();

    public void SpawnerPrefab() => Copy(SceneGen.Instance.dicObstacle[type], transform).transform.localPosition = Vector3.zero;
}
