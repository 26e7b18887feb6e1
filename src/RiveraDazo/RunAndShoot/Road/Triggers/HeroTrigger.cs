namespace RunAndShootEnter;

/// <summary>What the hero sets off when he comes to it, once or each time.</summary>
public abstract class HeroTrigger : Component
{
    protected abstract void Reach();

    public override void OnTriggerEnter(Collider other)
    {
        if (IsHero(other)) Reach();
    }

    /// <summary>Fire balls share his layer.</summary>
    protected static bool IsHero(Collider other) => other.gameObject.layer == Layer.Player && !IsFireBall(other);

    protected static bool IsFireBall(Collider other) => other.gameObject.name.Contains("Buff_FireBall");
}
