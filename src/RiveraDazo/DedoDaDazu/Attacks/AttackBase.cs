namespace DedoDaDazu;

/// <summary>How a model swings. Only the numbers decide a duel, so all of this is for the eyes.</summary>
public class AttackBase : GandryAttack
{
    /// <summary>Of the swing.</summary>
    public string attackAudio = "MeleeAttack";

    /// <summary>Where the unit's number stands.</summary>
    public Transform atkShowPos;

    public virtual void Attack(Character attacker, Character beAttack)
    {
        After(attackEffectTriggerDelay, PlayEffect);
        After(attackDamageTriggerDelay, () => PlayerHitEffect(beAttack));
    }

    public void PlayerHitEffect(Character beAttack)
    {
        GameObject spark = ObjectPoolManager.Instance.Spawn("HitEffect");
        spark.transform.position = beAttack.transform.position;
        spark.Delay(1, () => ObjectPoolManager.Instance.DeSpawn("HitEffect", spark));
    }
}
