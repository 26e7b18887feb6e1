namespace ZizedOzoziru.QoppGame;

/// <summary>Over as soon as it begins. No script makes one.</summary>
public class BattleStartAI : BattleAI
{
    public override void Step(float dt)
    {
        base.Step(dt);
        _isDone = true;
    }
}
