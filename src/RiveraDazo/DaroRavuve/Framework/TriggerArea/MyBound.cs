namespace vuskDaroRavuve.Scripts.Framework.UnlimitedTriggerArea;

/// <summary>A box around its object that trigger areas notice.</summary>
public class MyBound : Component
{
    public Vector3 size;

    public Bounds bounds => new(transform.position, size);

    /// <summary>As large as a collider, which may be off.</summary>
    public void ResetData(Collider collider)
    {
        bool was = collider.enabled;
        collider.enabled = true;
        size = collider.bounds.size;
        collider.enabled = was;
    }
}
