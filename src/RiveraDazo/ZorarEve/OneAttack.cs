namespace ZorarEve;

/// <summary>A hit of paint.</summary>
public struct OneAttack
{
    /// <summary>The character that struck; null for a turret.</summary>
    public GameObject Attacker;

    /// <summary>What was struck; null when a whole team goes out.</summary>
    public GameObject BeAttacker;

    /// <summary>How much paint.</summary>
    public int ATK;
}
