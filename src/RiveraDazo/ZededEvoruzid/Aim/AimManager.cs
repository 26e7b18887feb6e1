/*
 * Turns the touch of one finger into an aim and a throw. DealTouchEvent starts an aim on the
 * press, follows the finger while it moves and throws when it ends; UpdateAiming turns camera and
 * weapon in between. Sight, camera and weapon all follow _newAimVec, a point on the screen. A
 * throw leaves two timers that bring camera and weapon back, so a new aim must cancel them first.
 * WeaponTrans may stay unset, but AimTips must be set before the first touch.
 */
namespace ZizedOzoziru.QoppGame;

/// <summary>Hold to aim, let go to throw. The camera slowly turns towards the finger and comes closer.</summary>
public class AimManager
{
    const int AimLayers = 1 << 10;
    /// <summary>
    /// CameraShake takes 0.55 off this in a second unless its factor is changed, so the shake lasts
    /// about 0.1 / 0.55 = 0.18 seconds.
    /// </summary>
    const float ShakeTime = 0.1f;

    readonly Action<Vector2, int> _shootCallBack;
    readonly Camera _camera;
    readonly BattleCameraBehaviour _cameraBehaviour;
    bool _isAiming;
    CameraShake _cameraShake;
    Animator _weaponAnimator;
    AimTipsWrapper _aimTips;

    /// <summary>All that fingers have moved.</summary>
    Vector2 _aimVec;

    /// <summary>Where the throw goes, on the screen.</summary>
    Vector2 _newAimVec;

    /// <summary>Where the fingers of this aim are.</summary>
    readonly Dictionary<int, Vector2> _curTouchVecDic = new();

    /// <param name="shootCallBack">Gets the point on the screen and the stage of the sight.</param>
    public AimManager(Action<Vector2, int> shootCallBack, Camera camera)
    {
        (_shootCallBack, _camera) = (shootCallBack, camera);
        _cameraBehaviour = camera.FindOrAdd<BattleCameraBehaviour>();
    }

    public Transform WeaponTrans { set => _weaponAnimator = value.GetComponent<Animator>(); }
    public AimTipsWrapper AimTips { set => _aimTips = value; }

    static Vector2 ScreenMiddle => new(Screen.width / 2, Screen.height / 2);

    public bool hasThisFingerId(int fingerId) => _curTouchVecDic.ContainsKey(fingerId);

    public void DealTouchEvent(int fingerId, Vector2 pointPosition, TouchPhase phase)
    {
        if (phase == TouchPhase.Began)
        {
            VibratetUtil.Vibratet();
            // One finger aims at a time. A second press starts nothing, so the dictionary holds
            // one entry at most.
            if (_curTouchVecDic.Count > 0 || _isAiming) return;
            Log.Info("Touches Began " + fingerId);
            _curTouchVecDic[fingerId] = _newAimVec = pointPosition;
            OnAimStart();
            PlayWeapon("attack_01");
        }
        else if (phase != TouchPhase.Stationary && hasThisFingerId(fingerId))
        {
            if (phase == TouchPhase.Moved)
            {
                _aimVec += pointPosition - _curTouchVecDic[fingerId];
                // The sight stands where the knife would go.
                _curTouchVecDic[fingerId] = _newAimVec = pointPosition;
                return;
            }
            Log.Info("Touches Ended " + fingerId);
            // The throw goes to the last point stored, where the sight stands, and not to the one
            // that comes with this event. All phases but Began, Moved and Stationary end up here.
            _newAimVec = _curTouchVecDic[fingerId];
            OnAimOver();
            _curTouchVecDic.Remove(fingerId);
        }
    }

    void OnAimStart()
    {
        // A reset left from the last throw would pull the camera back in the middle of this aim.
        CancelResets();
        _isAiming = true;
        _aimTips.StartAction(BattleConst.AimPerStatusTime);
        // With no time passed the camera stays as it is, but sight and weapon are right at once.
        UpdateAiming(0);
        _cameraBehaviour.PlayAction([Zoom(BattleConst.AimEndField, 3 * BattleConst.AimPerStatusTime)], null);
    }

    void OnAimOver()
    {
        _isAiming = false;
        StopAllAction();
        ShakeCamera();
        VibratetUtil.Vibratet();
        PlayWeapon("attack_02");
        // KillAction has put the sight to rest but left its stage, so GetAimLv still tells the one
        // that was reached.
        _shootCallBack(_newAimVec, _aimTips.GetAimLv());
        // Only after the throw has got its point. Both resets below read this, so camera and
        // weapon turn back to the middle.
        _newAimVec = ScreenMiddle;
        TimerUtils.Add(0.2f, 1, ResetAimCamera);
        TimerUtils.Add(0.3f, 1, ResetAimWeapon);
    }

    void CancelResets()
    {
        TimerUtils.Remove(ResetAimCamera);
        TimerUtils.Remove(ResetAimWeapon);
    }

    public void UpdateAiming(float dt)
    {
        if (!_isAiming) return;
        PlaceSight();
        Transform view = _camera.transform;
        view.localRotation = Rotation.Slerp(view.localRotation, Rotation.Euler(CalcuCameraAngles()), BattleConst.CamareSmoothFactor * dt);
        UpdateShootRotation();
    }

    public void FixUpdateAiming(float dt) { }

    void PlaceSight() => _aimTips?.SetXY(_newAimVec.x, Screen.height - _newAimVec.y);

    /// <summary>Where the camera looks for the aim point.</summary>
    Vector3 CalcuCameraAngles()
    {
        // A point on the screen gives -0.5 to 0.5. So x stops turning the camera in the outer
        // tenth of each side (95% of the width gives 0.45, cut to 0.4), while y is cut only
        // outside the screen. The middle gives 15 degrees of pitch and no yaw.
        float vy = Math.Clamp(_newAimVec.y / _camera.pixelHeight - 0.5f, -0.9f, 0.9f), vx = Math.Clamp(_newAimVec.x / _camera.pixelWidth - 0.5f, -0.4f, 0.4f);
        return new Vector3(15 - vy * BattleConst.CameraAngleY, vx * BattleConst.CameraAngleX, 0);
    }

    void UpdateShootRotation()
    {
        // If the ray meets nothing on layer 10, the weapon keeps its last direction.
        if (_weaponAnimator != null && Physics.Raycast(_camera.ScreenPointToRay(_newAimVec), out RayHit hit, BattleManagerBehaviour.SightLength, AimLayers))
            _weaponAnimator.transform.LookAt(hit.point);
    }

    void PlayWeapon(string state)
    {
        if (_weaponAnimator != null) _weaponAnimator.Play(state, 0, 0);
    }

    /// <summary>The battle is over while a finger still aims: nothing is thrown, and the camera goes back.</summary>
    internal void BreakOff()
    {
        if (!_isAiming) return;
        _isAiming = false;
        _newAimVec = ScreenMiddle;
        StopAllAction();
        ResetAimCamera();
    }

    /// <summary>To rest, at once.</summary>
    public void ResetAim()
    {
        _isAiming = false;
        _newAimVec = ScreenMiddle;
        StopAllAction();
        // One that still waits would move the camera in the next aim.
        CancelResets();
        UpdateShootRotation();
        _curTouchVecDic.Clear();
        _camera.transform.eulerAngles = CalcuCameraAngles();
        _camera.fieldOfView = BattleConst.AimStartField;
        PlaceSight();
    }

    public void StopAllAction()
    {
        _aimTips?.KillAction();
        _cameraBehaviour.StopAction(false);
    }

    public void ShakeCamera()
    {
        if (_cameraShake == null) _cameraShake = _camera.FindOrAdd<CameraShake>();
        // Switching it on makes CameraShake note the place to return to. During a shake it is on
        // already, and the first place stays.
        _cameraShake.enabled = true;
        _cameraShake.Shake = ShakeTime;
    }

    BattleCameraActionItem Zoom(float to, float seconds) =>
        new() { actionType = BattleCameraActionType.Field, startValue = new Vector4(_camera.fieldOfView, 0, 0, 0), endValue = new Vector4(to, 0, 0, 0), duration = seconds, easeType = (int)Ease.QuadOut };

    public void ResetAimCamera(object param = null)
    {
        Vector3 from = _camera.transform.eulerAngles, to = CalcuCameraAngles();
        _cameraBehaviour.PlayAction([Zoom(BattleConst.AimStartField, BattleConst.AimResetTime), new BattleCameraActionItem
        {
            actionType = BattleCameraActionType.Angles, startValue = new Vector4(from.x, from.y, from.z, 0), endValue = new Vector4(to.x, to.y, to.z, 0), duration = BattleConst.AimResetTime, easeType = (int)Ease.QuadOut,
        }], null);
    }

    public void ResetAimWeapon(object param = null)
    {
        PlayWeapon("attack_03");
        ResetAimWeaponWithAnimation();
    }

    public void ResetAimWeaponWithAnimation() => UpdateShootRotation();
}
