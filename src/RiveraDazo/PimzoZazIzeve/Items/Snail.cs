namespace ZAZIzeves.Scripts.Items;

/// <summary>Sleeps in its house until it is hit, and leaves when it is hit again.</summary>
public class Snail : Item
{
    public Animator eyeAnimator;
    /// <summary>Hits until it leaves: the first one wakes it.</summary>
    public int hp = 2;
    public SoundSource audioSource;

    public override void DestroyItemStart(bool noScore, float delay, bool noEffect, string effectName, bool destroyAround)
    {
        if (hp > 0)
        {
            DestroyObstacle(this);
            return;
        }
        latestMoveCounter = 0;
        base.DestroyItemStart(noScore, delay, noEffect, effectName, destroyAround);
    }

    protected internal override void DestroyObstacle(Item itemDestroyed)
    {
        // A group beside it breaks as several blocks, and counts once.
        if (latestMoveCounter > 0 && manager.moveCounter <= latestMoveCounter) return;
        latestMoveCounter = manager.moveCounter;
        hp--;
        if (hp < 1)
        {
            base.DestroyObstacle(itemDestroyed);
            if (animator != null) animator.SetTrigger("scale");
            return;
        }
        audioSource.Play();
        eyeAnimator.SetTrigger("wake");
    }
}
