namespace ZAZIzeves.Scripts.Items;

/// <summary>Sleeps in its house: two hits wake it up, the third one sends it off.</summary>
public class Snail : Item
{
    public Animator eyeAnimator;
    public int hp = 2;
    public SoundSource audioSource;

    public override void DestroyItemStart(bool noScore, float delay, bool noEffect, string effectName, bool destroyAround)
    {
        if (hp <= 0)
        {
            latestMoveCounter = 0;
            base.DestroyItemStart(noScore, delay, noEffect, effectName, destroyAround);
            return;
        }
        if (latestMoveCounter > 0 && manager.moveCounter <= latestMoveCounter) return;
        latestMoveCounter = manager.moveCounter;
        DestroyObstacle(this);
    }

    protected internal override void DestroyObstacle(Item itemDestroyed)
    {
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
