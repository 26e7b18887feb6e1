namespace RunAndShootEnter;

/// <summary>Runs before the hero, and can be shot.</summary>
public abstract class AbstractMonsterAI : Component
{
    public void Jump(float SpecifiedVerticalSpeed) { }
    public void StartSpurt() { }
    public void HitBehavior(int cutNum, GameObject hitEffect, GameObject dieEffect) { }
    public virtual void CutHp(int cutNum, GameObject hitEffect, GameObject dieEffect) { }
}
