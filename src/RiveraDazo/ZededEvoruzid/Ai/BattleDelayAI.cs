/*
 * Lets _elapsed grow up to the delay; a delay of 0 ends at the first Step.
 */
namespace ZizedOzoziru.QoppGame;

/// <summary>Waits.</summary>
public class BattleDelayAI(DelayAIData data) : BattleAI
{
    readonly float _delay = data.delay;

    public override void Step(float dt)
    {
        base.Step(dt);
        if (_elapsed >= _delay) _isDone = true;
    }
}
