/*
 * Turns damage into progress on a goal instead of breaking. DestroyItemStart goes straight to
 * DestroyObstacle, and neither calls the base class, so a hit does not empty the cell or send the
 * object back to the pool.
 */
namespace ZAZIzeves.Scripts.Items;

/// <summary>Gives a fish each time something beside it breaks, and never leaves the board.</summary>
public class Aquarium : Item
{
    public Sprite fishSprite;
    public GameObject fishEffect;
    public SoundSource audioSource;

    public override void Awake()
    {
        base.Awake();
        audioSource = GetComponent<SoundSource>();
    }

    public override void DestroyItemStart(bool noScore, float delay, bool noEffect, string effectName, bool destroyAround) => DestroyObstacle(this);

    protected internal override void DestroyObstacle(Item itemDestroyed)
    {
        var wanted = manager.targetObjects.Find(target => target.TargetBind.sprites.Contains(fishSprite));
        // Silent when no goal shows the fish, or once that goal is done.
        if (wanted == null || wanted.done) return;
        audioSource.Play();
        manager.DestroySpriteEvent(fishSprite, transform.position, this, null);
        Copy(fishEffect, transform.position + Vector3.up, Rotation.identity, manager.transform);
        if (animator != null) animator.SetTrigger("fish");
    }
}
