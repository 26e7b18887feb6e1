namespace RunAndShootEnter;

/// <summary>Puts a spring or a booster of the road's own kinds here.</summary>
public class PropsSpawner : Component
{
    public PropType type;

    public override void OnEnable() => SpawnerPrefab();

    public void SpawnerPrefab() => Copy(SceneGen.Instance.dicProp[type], transform).transform.localPosition = Vector3.zero;
}
