/*
 * Gives Cat and Dog their shared meal: Eat changes the hunter's state at once, and the next Update
 * plays the fight sound, a single time.
 */
namespace DrawLinesToEscape;

/// <summary>An animal that eats smaller ones. It stops for its first meal.</summary>
public abstract class Hunter : Animal
{
    public SoundClip fightClip;

    /// <summary>It has eaten.</summary>
    [NotStored] public bool fightFlag;
    bool audioFight;

    public override void Update()
    {
        base.Update();
        if (!fightFlag || audioFight) return;
        audioFight = true;
        audioSource.PlayOnce(fightClip);
    }

    protected void Eat(Collider2D other, string trigger, string logged)
    {
        if (die) return;
        Log.Info(logged);
        animator.SetTrigger(trigger);
        // Soul and position are read from the victim before it is destroyed.
        Copy(other.GetComponent<Animal>().soul, other.transform.position, Rotation.identity, transform.parent);
        Destroy(other.gameObject);
        // Later touches now arrive as trigger events.
        shape.isTrigger = true;
        canMove = false;
        fightFlag = true;
    }
}
