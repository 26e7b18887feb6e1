namespace vuskPimzoDTZEnter;

/// <summary>Leads a hint to the enemies: it stays over the one nearest to the wall, or lets its hand drag something to where most of them walk.</summary>
public class EnemyPointer : Component
{
    /// <summary>Metres: whoever is higher is still below the trees.</summary>
    public float highest = 9.6f;

    /// <summary>The hand that drags; left out, the object itself stays over the enemy, and without one nothing shows.</summary>
    public TweenPlayer dragged;

    List<Vector3> places => [.. LevelEnemyManager.Instance.fighting.Select(e => e.transform.position).Where(p => p.y < highest).OrderBy(p => p.y)];

    // Before the drag begins.
    public override void OnEnable()
    {
        List<Vector3> all = places;
        if (dragged == null || all.Count == 0) return;
        Vector3 row = all.MaxBy(p => all.Count(other => MathF.Abs(other.y - p.y) < 1));
        // Until it lands there, they have come closer.
        dragged.to = transform.InverseTransformPoint(Camera.main.WorldToScreenPoint(row + Vector3.down * 0.6f));
    }

    public override void Update()
    {
        if (dragged == null) transform.position = places is [var first, ..] ? Camera.main.WorldToScreenPoint(first) : new Vector3(-1000, 0, 0);
    }
}
