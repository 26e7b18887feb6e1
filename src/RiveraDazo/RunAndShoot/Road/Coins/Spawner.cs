namespace RunAndShootEnter;

/// <summary>Puts something on the road, anew each time it is switched on.</summary>
public class Spawner : Component
{
    public GameObject prefab;
    public bool isSpringUp;

    /// <summary>Of a spring, upwards.</summary>
    public float speed = 30;

    public override void OnEnable() => SpawnerPrefab();

    public void SpawnerPrefab()
    {
        foreach (Transform old in transform) Destroy(old.gameObject);
        GameObject copy = Copy(prefab, transform);
        copy.transform.localPosition = Vector3.zero;
        if (isSpringUp) copy.GetComponent<SpringUpTrigger>().springUpSpeed = speed;
    }
}
