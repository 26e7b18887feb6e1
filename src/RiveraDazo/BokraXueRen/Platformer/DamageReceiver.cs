namespace BokraXueRen;

/// <summary>The health of a character.</summary>
public class DamageReceiver : Component
{
    public int startingHealth = 1;

    /// <summary>After a hit nothing else hurts for so many seconds.</summary>
    public float safeSeconds;

    /// <summary>The health was set or has changed.</summary>
    public BoundEvent<DamageReceiver> onHealthSet = new();

    /// <summary>Hurt, and alive.</summary>
    public event Action<DamageDealer> hurt;
    public event Action<DamageDealer, DamageReceiver> died;

    float safeUntil;

    public int currentHealth { get; private set; }

    /// <summary>How often each hit counts.</summary>
    public int weakness { get; set; } = 1;
    public bool isSafe => Clock.time < safeUntil;

    public override void Awake() => currentHealth = startingHealth;

    /// <summary>Alive and well, also where the pool lends it again.</summary>
    public void Begin(int health)
    {
        startingHealth = currentHealth = health;
        (safeUntil, weakness) = (0, 1);
        onHealthSet.Invoke(this);
    }

    /// <summary>Nothing hurts any more.</summary>
    public void BeSafe() => safeUntil = float.PositiveInfinity;

    /// <returns>Whether it hurt.</returns>
    public bool TakeDamage(DamageDealer dealer)
    {
        if (currentHealth <= 0 || float.IsPositiveInfinity(safeUntil) || isSafe && !dealer.ignoreInvincibility) return false;
        currentHealth -= dealer.damage * weakness;
        safeUntil = Clock.time + safeSeconds;
        onHealthSet.Invoke(this);
        if (currentHealth > 0) hurt?.Invoke(dealer);
        else died?.Invoke(dealer, this);
        return true;
    }
}
