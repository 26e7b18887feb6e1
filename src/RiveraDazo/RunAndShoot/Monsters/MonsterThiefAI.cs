namespace RunAndShootEnter;

/// <summary>Flees when it is shot, then stands and laughs. Every few hits some gold falls out of its sack.</summary>
public class MonsterThiefAI : AbstractMonsterAI
{
    /// <summary>Hits for some gold, and those so far.</summary>
    public int num = 3, shotNum;

    public override void EndAccelerate() => Rest();

    public override void CutHp(int cutNum, GameObject hitEffect, GameObject dieEffect)
    {
        base.CutHp(cutNum, hitEffect, dieEffect);
        if (++shotNum % num == 0) ShowDynamicTextMgr.Instance.ShowCoinEffect(transform);
    }
}
