namespace ZoraVurEzororu;

/// <summary>What a unit or a squad can do, or what is added to it.</summary>
[Serializable]
public struct CharacterAttributes
{
    public float MaxHp, CurrentHp, ATK, Defense, MoveSpeed, AtkInterval, AttackDistance;

    public readonly bool IsMelee => AttackDistance <= 1;
}
