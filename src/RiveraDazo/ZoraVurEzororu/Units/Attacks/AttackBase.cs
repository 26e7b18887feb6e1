namespace ZoraVurEzororu;

/// <summary>How a profession strikes.</summary>
public class AttackBase : GandryAttack, ICanAttack
{
    public virtual void Attack() { }

    /// <summary>Its unit comes from the pool.</summary>
    public virtual void Init() { }

    public virtual void Attack(CharacterBase attacker, ICanBeAttack beAttack, float atk) { }

    public void Damage(ICanBeAttack beAttack, float atk) { }
}
