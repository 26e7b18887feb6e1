namespace RiveraDazo.Kits.Teleport;

/// <summary>Something that answers when a weapon touches it.</summary>
public abstract class PropBase : Component
{
    /// <summary>The hero's weapon touched it.</summary>
    public virtual void TakeEffect() { }

    /// <summary>An enemy's weapon did.</summary>
    public virtual void EnemyTakeEffect() { }

    /// <summary>Whether the hero ran into it; he dies.</summary>
    protected bool KillsHero(Collision other)
    {
        if (other.gameObject.layer != Layer.Hero || !other.collider.Hero().Exists(out PlayerController hero)) return false;
        hero.PlayerDead(hero.transform.position - transform.position);
        return true;
    }
}
