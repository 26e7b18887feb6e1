/*
 * Runs the target through the listed places, which count from its spawn place, with a stand before
 * each run. Step counts _remainTime down; when it runs out, Next goes by _state: a stand leads to
 * StartLeg, a run to EndLeg, a hit to EndHit. During a run, Step sets the place from the easing
 * curve. ToBeHitted cuts into this from outside and puts the state and its time aside for EndHit.
 * StartWithTarget has to come before Step.
 */
namespace ZizedOzoziru.QoppGame;

/// <summary>Runs from place to place. A hit stops him for a second.</summary>
public class BattleMoveAI(MoveAIData data) : BattleAI
{
    const int Waits = 0, Stands = 1, Runs = 2, IsHit = 3;

    /// <summary>Shorter ways are no run.</summary>
    const float ShortestRun = 1;

    /// <summary>Towards the hero.</summary>
    static readonly Rotation facing = Rotation.Euler(0, -180, 0);

    readonly List<Vector3> _moveVecList = [.. data.moveList];
    readonly float _spaceTime = data.spaceTime, _runTime = data.runTime;
    readonly Ease _easeType = data.easeType;
    int _moveIndex;
    BattleRoleBehaviour _roleBehaviour;

    /// <summary>The old ones are those before a hit.</summary>
    int _state, _oldState;
    float _remainTime, _oldRemainTime;
    Vector3 _startPos, _endPos, _delta, _centerPos;

    public override void StartWithTarget(GameObject target)
    {
        base.StartWithTarget(target);
        _roleBehaviour = target.GetComponent<BattleRoleBehaviour>();
        _centerPos = SpawnPlace();
        (_state, _moveIndex) = (Stands, 0);
    }

    public override void Reset()
    {
        base.Reset();
        (_state, _moveIndex) = (Stands, 0);
    }

    public override void Step(float dt)
    {
        base.Step(dt);
        _remainTime -= dt;
        // Next reads the list at _moveIndex, so nothing may run past the last place.
        if (_moveIndex < _moveVecList.Count)
        {
            // The curve gets the share of the run that has passed: with _runTime 2 and _remainTime
            // 0.5 it is (2 - 0.5) / 2 = 0.75.
            if (_remainTime <= 0) Next();
            else if (_state == Runs) _target.transform.localPosition = _startPos + _delta * Easing.Evaluate(_easeType, (_runTime - _remainTime) / _runTime);
        }
        if (_moveIndex >= _moveVecList.Count) _isDone = true;
    }

    void Next()
    {
        switch (_state)
        {
            case Waits:
                (_state, _remainTime) = (Stands, _spaceTime);
                break;
            case Stands:
                StartLeg();
                break;
            case Runs:
                EndLeg();
                break;
            default:
                EndHit();
                break;
        }
    }

    void StartLeg()
    {
        _startPos = _target.transform.localPosition;
        _endPos = _moveVecList[_moveIndex] + _centerPos;
        _delta = _endPos - _startPos;
        // Such a place counts as reached at once. This also keeps a way of no length from
        // LookRotation, which needs a direction.
        if (_delta.magnitude < ShortestRun)
        {
            EndLeg();
            return;
        }
        Show("run", AlongWay());
        (_state, _remainTime) = (Runs, _runTime);
    }

    void EndLeg()
    {
        // Sets the exact place, as the last eased one may fall short of it.
        _target.transform.localPosition = _moveVecList[_moveIndex] + _centerPos;
        Show("stand", facing);
        _moveIndex++;
        (_state, _remainTime) = (Stands, _spaceTime);
    }

    Rotation AlongWay() => Rotation.LookRotation(_delta, _target.transform.parent.up);

    void Show(string state, Rotation towards)
    {
        if (_roleBehaviour == null) return;
        _roleBehaviour.SetRotation(towards);
        _roleBehaviour.PlayAni(state, false);
    }

    public override void ToBeHitted()
    {
        // A second hit starts the pause anew but must not overwrite what was put aside, or EndHit
        // would return to IsHit.
        if (_state != IsHit) (_oldState, _oldRemainTime) = (_state, _remainTime);
        (_state, _remainTime) = (IsHit, 1);
        Show("hit", facing);
    }

    /// <summary>
    /// A run hit with 0.8 seconds left goes on for 0.8 seconds from the same spot, because Step
    /// moves him only in Runs.
    /// </summary>
    void EndHit()
    {
        (_state, _remainTime) = (_oldState, _oldRemainTime);
        if (_state == Runs) Show("run", AlongWay());
        else Show("stand", facing);
    }
}
