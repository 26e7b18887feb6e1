namespace ZoraVurEzororu;

/// <summary>A unit, a squad, or the wall.</summary>
public interface ICanBeAttack
{
    Transform selfTransform { get; set; }
    Team teamColor { get; set; }

    /// <summary>Who takes the next blow; null when nobody is left.</summary>
    ICanBeAttack GetBeAttacker();

    /// <param name="isCounter">It answers a blow, and is not answered.</param>
    /// <param name="skillAttack">A power strikes, not a fighter.</param>
    /// <returns>Who took it, or null.</returns>
    ICanBeAttack BeAttack(GameObject attacker, float atk, bool isCounter, bool skillAttack);

    Action OnDead { get; set; }
    bool IsDead();
}
