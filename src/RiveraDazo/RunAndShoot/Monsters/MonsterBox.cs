/*
 * Reacts to each cut and adds an opening effect at death, leaving the rest to Monster.
 */
namespace RunAndShootEnter;

/// <summary>A box that breaks.</summary>
public class MonsterBox : Monster
{
    public GameObject boxOpenEffect;

    public override void CutHp(int cutNum, GameObject hitEffect, GameObject dieEffect)
    {
        PlayHit();
        base.CutHp(cutNum, hitEffect, dieEffect);
    }

    public override void Die(GameObject dieEffect, Action cb, float waitTimer)
    {
        // A box already dead shows no second effect.
        if (isDie) return;
        base.Die(dieEffect, cb, waitTimer);
        Show(boxOpenEffect, DieEffectTransform);
    }
}
