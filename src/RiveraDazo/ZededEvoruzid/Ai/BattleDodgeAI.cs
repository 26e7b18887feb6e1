/*
 * Plays a stand, a crouch and a sideways leap in turn, each for its own time, and is then done.
 * Step counts _remainTime down and, when it runs out, enters the next phase by _state, at most one
 * per call. StartWithTarget has to run first, since it finds the role that Play needs; without a
 * role only the times pass.
 */
namespace ZizedOzoziru.QoppGame;

/// <summary>Stands, ducks, and leaps aside. The animations carry him; his place stays.</summary>
public class BattleDodgeAI(DodgeAIData data) : BattleAI
{
    Animator _animator;
    readonly float _standTime = data.standTime, _dodgeTime = data.dodgeTime, _leftRightTime = data.leftRightTime;
    readonly DodgeType _dodgeType = data.dodgeType;
    int _state;
    /// <summary>
    /// It is 0 at first and no more than 0 when the step is done, so case 0 runs at the first Step
    /// after either.
    /// </summary>
    float _remainTime;
    BattleRoleBehaviour _roleBehaviour;

    public override void StartWithTarget(GameObject target)
    {
        base.StartWithTarget(target);
        (_animator, _roleBehaviour) = (target.GetComponent<Animator>(), target.GetComponent<BattleRoleBehaviour>());
        Stand();
    }

    public override void Reset()
    {
        base.Reset();
        Stand();
    }

    void Stand()
    {
        _state = 0;
        Play("stand");
    }

    void Play(string state)
    {
        if (_roleBehaviour != null) _roleBehaviour.PlayAni(state, false);
    }

    public override void Step(float dt)
    {
        base.Step(dt);
        _remainTime -= dt;
        if (_remainTime > 0) return;
        switch (_state)
        {
            case 0:
                (_state, _remainTime) = (1, _standTime);
                break;
            case 1:
                Play("croush_idle");
                (_state, _remainTime) = (2, _dodgeTime);
                break;
            case 2:
                // Random is drawn anew in each run, so a repeated script may leap the other way.
                DodgeType way = _dodgeType == DodgeType.Random ? Chance.Range(0, 2) == 0 ? DodgeType.Left : DodgeType.Right : _dodgeType;
                // None plays no leap, but its time is still waited out.
                if (way != DodgeType.None) Play(way == DodgeType.Right ? "croush_R" : "croush_L");
                (_state, _remainTime) = (3, _leftRightTime);
                break;
            default:
                _isDone = true;
                break;
        }
    }
}
