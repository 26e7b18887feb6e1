namespace vuskDaroRavuve.Scripts.Framework.Tools;

/// <summary>Shows an effect wherever something hits the object.</summary>
public class CollisionEffect : Component
{
    public GameObject effectPrefab;

    /// <summary>Seconds.</summary>
    public float effectLifeTime = 3;

    readonly Queue<GameObject> pool = new();

    public override void OnCollisionEnter(Collision collision)
    {
        if (effectPrefab == null || collision.collider.isTrigger) return;
        foreach (ContactPoint contact in collision.contacts)
        {
            GameObject effect = pool.TryDequeue(out GameObject idle) ? idle : Copy(effectPrefab);
            effect.transform.SetParent(transform);
            effect.transform.position = contact.point;
            effect.transform.LookAt(contact.point + contact.normal);
            effect.SetActive(true);
            Tweens.Later(effectLifeTime, () =>
            {
                effect.SetActive(false);
                pool.Enqueue(effect);
            }).TiedTo(effect);
        }
    }

    public override void OnDestroy() => pool.Clear();
}
