public partial class WorldMapCamCtrl
{
    /// <summary>
    /// _vec3LastPos is where the flight began, not the place in the last frame; Fly blends from it.
    /// </summary>
    Vector3 _vec3SmoothTarget, _vec3LastPos;
    Rotation _quaStart, _quaTarget;
    Action _funcSmoothMoveFinishCallback;
    /// <summary>
    /// The add and sub times are moments since the start: when speeding up ends and when slowing
    /// down begins.
    /// </summary>
    float _fSmoothMoveTime = 1, _fSmoothMoveAddSpeedTime = 1, _fSmoothMoveSubSpeedTime = 1, _curSmoothMoveTime, _accSpeed = 11.11f, _smoothMoveProgress;

    /// <summary>Flies to a place and a direction, and calls back at the end. Fast in the middle, gentle at both ends.</summary>
    public void SetSmoothMove(Vector3 target, Vector3 angle, float time, Action callback)
    {
        _vec3SmoothTarget = target;
        _quaStart = _tran.rotation;
        _quaTarget = Rotation.Euler(angle);
        // A target this near starts no flight: the callback runs within this call, and the pose is
        // left alone.
        if (Vector3.Distance(_tran.position, target) <= SMOOTH_MOVE_MIN_DIS)
        {
            callback?.Invoke();
            return;
        }
        _cameraState = WorldMapCamState.SmoothMove;
        _fSmoothMoveTime = Math.Max(0.01f, time);
        _fSmoothMoveAddSpeedTime = SMOOTH_MOVE_ADD_SPEED_PERCEN * _fSmoothMoveTime;
        _fSmoothMoveSubSpeedTime = (1 - SMOOTH_MOVE_SUB_SPEED_PERCEN) * _fSmoothMoveTime;
        _curSmoothMoveTime = _smoothMoveProgress = 0;
        // Makes the progress reach 1 just at the end when speeding up and slowing down each take a
        // tenth of the time: 0.1 * 0.9 = 0.09. For one second that gives 11.11, and a progress of
        // 0.5 at half time.
        _accSpeed = 1 / (0.09f * _fSmoothMoveTime * _fSmoothMoveTime);
        _vec3LastPos = _tran.position;
        _funcSmoothMoveFinishCallback = callback;
    }

    void Fly()
    {
        m_isDragMoving = false;
        float time = _curSmoothMoveTime += Clock.deltaTime, faster = _fSmoothMoveAddSpeedTime, slower = _fSmoothMoveSubSpeedTime;
        float progress = time <= faster ? _accSpeed * time * time / 2 : _accSpeed * faster * (time - faster) + _accSpeed * faster * faster / 2;
        if (time > slower) progress -= _accSpeed * (time - slower) * (time - slower) / 2;
        _smoothMoveProgress = Math.Min(progress, 1);
        _tran.position = Vector3.Lerp(_vec3LastPos, _vec3SmoothTarget, _smoothMoveProgress);
        _tran.rotation = Rotation.Slerp(_quaStart, _quaTarget, _smoothMoveProgress);
        if (time < _fSmoothMoveTime) return;
        _tran.SetPose(_vec3SmoothTarget, _quaTarget);
        _cameraState = WorldMapCamState.Normal;
        // It may begin the next flight.
        Action callback = _funcSmoothMoveFinishCallback;
        // Cleared before the call, as clearing afterwards would wipe the callback that a next
        // flight has just stored. The state is reset earlier for the same reason.
        _funcSmoothMoveFinishCallback = null;
        callback?.Invoke();
    }
}
