namespace ZoraVurEzororu;

/// <summary>Stamps a wave out of the ground. It strikes all that it touches, and is this boss's only weapon.</summary>
public class Boss1Attack : AttackBase
{
    const int StampSound = 14;

    public GameObject attackEffectPrefab;
    public float delayShowEffect;

    public override void Attack(CharacterBase attacker, ICanBeAttack beAttack, float atk) => After(delayShowEffect, () =>
    {
        var wave = Roll(attackEffectPrefab).GetComponent<AttackOnCollision>();
        AudioManager.Instance.PlayAudio(transform, StampSound, 2);
        (wave.isOpen, wave.ATK) = (true, atk);
        // Those whom it pushes aside touch it again.
        var touched = new HashSet<Collider2D>();
        wave.OnOnCollision += touch =>
        {
            if (attacker == null || !touched.Add(touch.collider)) return;
            foreach (ICanBeAttack struck in Foes([touch.collider], attacker.teamColor)) Damage(struck, atk);
        };
    });
}
