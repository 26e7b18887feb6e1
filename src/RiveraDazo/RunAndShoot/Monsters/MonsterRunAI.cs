namespace RunAndShootEnter;

/// <summary>Flees when it is shot, then slows down until the hero has caught up. Each hit shakes gold out of it.</summary>
public class MonsterRunAI : AbstractMonsterAI
{
    public float minChaseDistance;

    public override void Update()
    {
        base.Update();
        UpdateBehiv();
    }

    public override void UpdateBehiv()
    {
        if (state != State.slowDown || ahead > minChaseDistance) return;
        Log.Info("2");
        state = State.normal;
    }

    public override void EndAccelerate() => SlowDown();

    public override void CutHp(int cutNum, GameObject hitEffect, GameObject dieEffect)
    {
        base.CutHp(cutNum, hitEffect, dieEffect);
        ShowDynamicTextMgr.Instance.ShowCoinEffect(transform);
    }
}
