namespace Ostrel.Battle;

/// <summary>The bars, icons and effects over one actor.</summary>
[ScriptSlots]
public partial class BattleHud : Component
{
    public BattleHudManager manager;
    [NotStored] public BattleHudData data;

    /// <summary>As displayed.</summary>
    [NotStored] public double hp;
    [NotStored] public float mp, sp;
    public Transform root;
    [NotStored] public BattleActorNode actorNode;
    [NotStored] public Camera BattleCamera;

    public virtual void Init() { }
    public virtual void ResetHud() { }
    public virtual void AnimateHp(long delta, uint from, uint caster, long dmg) { }
    public virtual void AnimateMp(int delta) { }
    public virtual void AnimateSp(int delta) { }
    public virtual void SetScale(Vector3 scale) { }
    public void SetData(BattleHudData data) => this.data = data;
    public bool HasData() => data is not null;
    public void ModifyHp(uint caster, double value) { }
    public void ModifyMaxHp(uint caster, double value) { }
    public void UpdateHudPosition() { }
    public void SetBarColor(Color color) { }
    public void SetAlpha(float alpha) { }
    public void NotifyDead() { }
    public void Clear() { }
}
