namespace IslandVaz;

/// <summary>Strikes whoever is before him. The target may have stepped back meanwhile.</summary>
public abstract class MeleeSolider : SoliderBehaviour
{
    public override void OnTriggerAtkEvent() => SoundManager.Instance.PlaySoliderAtk();

    public override void OnAtkFrameEvent()
    {
        if (Target is { IsDead: false } target) Hit(target);
    }

    protected virtual void Hit(IBattleUnit target) => target.SubHp(BattleManager.CalcuDamage(this, target));
}
