/*
 * Moves hero and camera along timed legs, with _step telling which of them moves. StartPass sets
 * up the first leg, Update blends between its two ends each frame, and EndLeg chooses the next
 * until the camera has swung forward and the callback from Init is called. Init has to come first:
 * AddMoveTogether measures from its camera, and the legs are timed by its speed.
 */
namespace ZizedOzoziru.QoppGame;

/// <summary>Places the camera with all that goes along, and lets the hero run to the next level while it follows.</summary>
public class BattlePassLevelBehaviour : Component
{
    const int ToStart = 0, OnWay = 1, CameraForward = 2, Idle = 3;

    List<Vector3> _targetPointList = new();
    int _targetIndex = -1;

    /// <summary>Metres a second.</summary>
    float _runSpeed;
    BattleRoleBehaviour _roleBehaviour;
    Transform _cameraTrans;

    /// <summary>Of the present leg.</summary>
    float _elapsed, _duration;
    Vector3 _startPos, _targetPos;
    Action _passDone;

    /// <summary>What keeps its distance from the camera.</summary>
    readonly Dictionary<Transform, Vector3> _togetherMoveDic = new();
    int _step = Idle;

    public void Init(BattleRoleBehaviour roleBehaviour, Transform cameraTrans, float speed, Action passDone) =>
        (_roleBehaviour, _cameraTrans, _runSpeed, _passDone) = (roleBehaviour, cameraTrans, speed, passDone);

    public void AddMoveTogether(Transform trans)
    {
        // The offset is taken in world space at this moment, so the thing must already stand where
        // it belongs; adding it again measures anew.
        if (trans != null) _togetherMoveDic[trans] = trans.position - _cameraTrans.position;
    }

    public void UpdateCameraPosition(Vector3 position)
    {
        _cameraTrans.localPosition = position;
        foreach ((Transform thing, Vector3 offset) in _togetherMoveDic) thing.position = _cameraTrans.position + offset;
    }

    public void StartPass(List<Vector3> targetPointList)
    {
        if (_roleBehaviour == null) return;
        _targetPointList = [.. targetPointList];
        _roleBehaviour.PlayAni("run", false);
        (_targetIndex, _step) = (0, ToStart);
        // The hero first runs to the spot that lies the back offset from the resting camera. When
        // the camera starts to follow, it is thus already in place and does not jump.
        Begin(_roleBehaviour.transform.localPosition, _cameraTrans.localPosition - BattleConst.CameraBackOffset);
    }

    public void StopPassLevel() => _step = Idle;

    void Begin(Vector3 from, Vector3 to)
    {
        (_startPos, _targetPos) = (from, to);
        UpdateTime();
    }

    /// <summary>
    /// A leg of 30 at speed 10 lasts 3 seconds.
    /// </summary>
    void UpdateTime() => (_elapsed, _duration) = (0, Vector3.Distance(_startPos, _targetPos) / _runSpeed);

    public override void Update()
    {
        if (_step == Idle) return;
        _elapsed += Clock.deltaTime;
        // No way at all is over at once.
        float share = _duration > 0 ? _elapsed / _duration : float.PositiveInfinity;
        Vector3 at = Vector3.Lerp(_startPos, _targetPos, Maths.Clamp01(share));
        if (_step == CameraForward) UpdateCameraPosition(at);
        else
        {
            _roleBehaviour.transform.localPosition = at;
            if (_step == OnWay) UpdateCameraPosition(at + BattleConst.CameraBackOffset);
        }
        // Time beyond the end is dropped, since the next leg starts again at 0.
        if (share > 1) EndLeg();
    }

    void EndLeg()
    {
        if (_step == CameraForward)
        {
            // Idle is set before the call, so a callback that starts another pass is not undone.
            _step = Idle;
            _passDone?.Invoke();
            return;
        }
        // With a single point the legs are: to the start, to point 0, then index 1 equals the
        // count and the camera's turn comes.
        _targetIndex = _step == ToStart ? 0 : _targetIndex + 1;
        _step = OnWay;
        if (_targetIndex < _targetPointList.Count)
        {
            Begin(_targetPos, _targetPointList[_targetIndex]);
            return;
        }
        _roleBehaviour.PlayAni("stand", false);
        _step = CameraForward;
        Vector3 role = _roleBehaviour.transform.localPosition;
        Begin(role + BattleConst.CameraBackOffset, role + BattleConst.CameraFrontOffset);
    }
}
