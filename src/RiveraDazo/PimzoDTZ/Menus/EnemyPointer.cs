namespace vuskPimzoDTZEnter;

/// <summary>Keeps a hint over the enemy that is nearest to the wall; without one nothing shows.</summary>
public class EnemyPointer : Component
{
    /// <summary>Metres: whoever is higher is not quite in the picture yet.</summary>
    public float highest = 11.2f;

    public override void Update()
    {
        GameObject first = LevelEnemyManager.Instance.listEnemySpawned.Where(e => e.activeInHierarchy && e.transform.position.y < highest).MinBy(e => e.transform.position.y);
        transform.position = first != null ? Camera.main.WorldToScreenPoint(first.transform.position) : new Vector3(-1000, 0, 0);
    }
}
