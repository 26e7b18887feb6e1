namespace vuskPimzoDTZEnter;

/// <summary>Finds what weapons reach.</summary>
static class Targets
{
    /// <summary>Null when nobody is within reach.</summary>
    public static GameObject Nearest(Vector2 from, float radius, LayerMask layers)
    {
        GameObject nearest = null;
        float best = 999;
        foreach (Collider2D one in Physics2D.Overlap(Probe2D.Circle(from, radius), layers))
        {
            float way = Vector2.Distance(from, one.transform.position);
            if (way >= best) continue;
            (nearest, best) = (one.gameObject, way);
        }
        return nearest;
    }

    /// <summary>Hits everybody in a shape, once for each collider.</summary>
    public static void Damage(Probe2D shape, LayerMask layers, float damage, GameObject instigator)
    {
        foreach (Collider2D one in Physics2D.Overlap(shape, layers))
            if (one.TryGetComponent(out ICanTakeDamage target)) target.TakeDamage(damage, Vector2.zero, one.ClosestPoint(instigator.transform.position), instigator);
    }
}
