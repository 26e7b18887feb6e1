/*
 * Lets the hero set off Reach once, until isTrigger is cleared.
 */
namespace RunAndShootEnter;

public abstract class OnceTrigger : HeroTrigger
{
    /// <summary>It was set off.</summary>
    public bool isTrigger;

    public override void OnTriggerEnter(Collider other)
    {
        if (isTrigger || !IsHero(other)) return;
        // Set before Reach, so it holds even if Reach fails.
        isTrigger = true;
        Reach();
    }
}
