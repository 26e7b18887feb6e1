/*
 * Hides the target and shows it again at each listed place in turn. Step counts _remainTime down
 * and calls Next when it runs out; there _state 1 means that he hides now, and 2 that he appears.
 * The places are added to the spawn place, which StartWithTarget reads, so that has to come before
 * Step.
 */
namespace ZizedOzoziru.QoppGame;

/// <summary>Vanishes, and comes back elsewhere.</summary>
public class BattleFlashAI(FlashAIData data) : BattleAI
{
    /// <summary>Where nobody sees him.</summary>
    static readonly Vector3 away = Vector3.one * 10000;

    readonly List<Vector3> _flashVecList = [.. data.flashVecList];
    readonly float _spaceTime = data.spaceTime, _runTime = data.runTime;
    readonly string _hideEffect = data.hideEffect, _showEffect = data.showEffect;
    int _flashIndex, _state;
    float _remainTime;
    Vector3 _centerPos;

    public override void StartWithTarget(GameObject target)
    {
        base.StartWithTarget(target);
        _centerPos = SpawnPlace();
    }

    public override void Reset()
    {
        base.Reset();
        (_flashIndex, _state) = (0, 0);
    }

    public override void Step(float dt)
    {
        base.Step(dt);
        _remainTime -= dt;
        if (_remainTime <= 0) Next();
        // Done as soon as he appears at the last place. An empty list ends at the first Step,
        // before anything is hidden.
        if (_flashIndex >= _flashVecList.Count) _isDone = true;
    }

    void Next()
    {
        Transform place = _target.transform;
        if (_state == 1)
        {
            // Comes before the move, while his position is still the one he leaves.
            ShowEffect(_hideEffect, place.position);
            place.localPosition = away;
            (_state, _remainTime) = (2, _runTime);
            return;
        }
        // State 0 passes both branches and only starts the time in sight.
        if (_state == 2)
        {
            place.localPosition = _flashVecList[_flashIndex] + _centerPos;
            ShowEffect(_showEffect, place.position);
            _flashIndex++;
        }
        (_state, _remainTime) = (1, _spaceTime);
    }
}
