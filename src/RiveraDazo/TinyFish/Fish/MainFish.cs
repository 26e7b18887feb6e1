namespace RiveraDazo.TinyFish;

/// <summary>The player's fish, in one of its bodies.</summary>
public class MainFish : FishArmature
{
    /// <summary>At most so many degrees up or down.</summary>
    const float Tilt = 25;

    /// <summary>Nothing sets it.</summary>
    [NotStored] public System.Collections.IEnumerator _cououtine;

    /// <summary>The meal that was counted last.</summary>
    FishEntity _fishEntity;

    public override void FixedUpdate()
    {
        if (fishEntity is not { isMain: true } || _stop) return;
        if (!DrawIn(0.4f) && _isMove)
        {
            transform.localPosition = Vector3.MoveTowards(transform.localPosition, _moveToVec, moveSpeed * 0.1f * Clock.deltaTime);
            if (transform.localPosition == _moveToVec)
            {
                _isMove = false;
                _eulerAngles.z = 0;
                directionTf.Rotate(new Vector3(_eulerAngles.x, _eulerAngles.y, 0) * Clock.deltaTime);
                _euler = Rotation.Euler(_eulerAngles);
            }
        }
        directionTf.localRotation = Rotation.Slerp(directionTf.localRotation, _euler, Clock.deltaTime * 10);
        SetGradPosition();
    }

    public override void OnTriggerEnter2D(Collider2D other) { }
    public override void OnTriggerStay2D(Collider2D other) { }

    /// <param name="z">Not used: all fish swim in one plane.</param>
    public void MoveToPosition(float x, float y, float z)
    {
        _isMove = true;
        _moveToVec = new Vector3(x, y, _moveToVec.z);
    }

    /// <summary>Looks towards a point of the screen.</summary>
    /// <param name="z">Not used.</param>
    public void MoveToRotation(float screenX, float screenY, float z)
    {
        Vector3 own = GameScreen.WorldToScreenPoint(transform.position);
        float angle = MathF.Atan2(screenY - own.y, screenX - own.x) * Maths.ToDegrees;
        _isForward = own.x < screenX;
        if (_isForward) _eulerAngles.z = angle > 0 ? MathF.Min(Tilt, angle) : MathF.Max(-Tilt, angle);
        else _eulerAngles.z = angle > 0 ? MathF.Max(-Tilt, angle - 180) : MathF.Min(Tilt - 360, angle - 180);
        TurnToTilt();
    }

    /// <summary>Looks where the arrow of the touch pad points. Its angles count from straight up, against the clock.</summary>
    public void SetDragRotation(float ax, float ay, float az)
    {
        _isForward = az > 180;
        float level = _isForward ? 270 : 90;
        _eulerAngles = new Vector3(ax, ay, az < level ? MathF.Max(-Tilt, az - level) : MathF.Min(Tilt, az - level));
        TurnToTilt();
    }

    void TurnToTilt()
    {
        SetComponentTowards();
        _euler = Rotation.Euler(_eulerAngles);
    }

    /// <summary>The camera that shows the fish.</summary>
    static Camera GameScreen => Manager.GameJoystickManager.Instance().Exists(out Manager.GameJoystickManager pad) && pad.moveCamera != null ? pad.moveCamera : Camera.main;

    /// <summary>The effect goes with this body from now on, unseen.</summary>
    public void SetChangeEffect(GameObject effect)
    {
        effect.transform.SetParent(transform, false);
        effect.transform.localPosition = Vector3.zero;
        effect.SetActive(false);
    }

    /// <summary>Each meal counts once, also when it ends early and once more by its own clip.</summary>
    public void AddFishGrad(FishEntity entity)
    {
        if (_fishEntity == entity)
        {
            Log.Error("吃到同一条鱼了");
            return;
        }
        _fishEntity = entity;
        entity.isEat = true;
        if (fishGard != null) fishGard.PlayAddGradEffect(fishEntity.currentValue + entity.initValue);
    }

    /// <summary>Goes on where the old body was, as it was.</summary>
    public void SetInitValue(MainFish old)
    {
        _isForward = old._isForward;
        transform.position = old.transform.position;
        if (fishGard != null) fishGard.ShowGrad(fishEntity);
        OnAnimationComplete = old.OnAnimationComplete;
        old.OnAnimationComplete = null;
        SetComponentTowards();
        if (!old._isMove) return;
        (_isMove, _moveToVec) = (true, old._moveToVec);
        (_eulerAngles, _euler) = (old._eulerAngles, old._euler);
        directionTf.localRotation = old.directionTf.localRotation;
    }
}
