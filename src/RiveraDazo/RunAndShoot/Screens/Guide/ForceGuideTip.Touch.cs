namespace RunAndShootEnter;

/// <summary>The moves it waits for, and its slow motion.</summary>
public partial class ForceGuideTip
{
    /// <summary>The present touch has been used up.</summary>
    bool handledFingerMoveInput = true;
    float fTouchBeganPosX, fTouchBeganPosY;

    /// <summary>Pixels that make a swipe: to the sides and down, and up.</summary>
    public float fFingerMoveHorizThreshold = 12, fFingerMoveVertThreshold = 16;

    /// <summary>Real seconds left of a slow-down, and all of them.</summary>
    float curCountTime, totalCountTime;
    float leftTimeScale;

    static PlayerController hero => PlayerController.Instance;

    public override void Update()
    {
        if (!isStopInput) UpdateTouchControl();
        UpdateRealTime();
    }

    void UpdateTouchControl()
    {
        Vector3 at = Input.mousePosition;
        if (Input.GetMouseButtonDown(0))
        {
            if (handledFingerMoveInput) (fTouchBeganPosX, fTouchBeganPosY) = (at.x, at.y);
            handledFingerMoveInput = false;
        }
        if (Input.GetMouseButton(0) && !handledFingerMoveInput) handledFingerMoveInput = TakeSwipe(at.x - fTouchBeganPosX, at.y - fTouchBeganPosY);
        if (!Input.GetMouseButtonUp(0)) return;
        if (!handledFingerMoveInput && curStep == GuideStep.Attack) Do(hero.AttackSelf);
        handledFingerMoveInput = true;
    }

    /// <returns>The finger has gone far enough. A wrong move is used up, too.</returns>
    bool TakeSwipe(float x, float y)
    {
        if (y < 0 && Math.Abs(x) < Math.Abs(y))
        {
            if (y >= -fFingerMoveHorizThreshold) return false;
            if (curStep is GuideStep.MoveBack_01 or GuideStep.MoveBack_02) Do(hero.InputMoveSelf);
            return true;
        }
        if (Math.Abs(x) * Screen.height >= Math.Abs(y) * Screen.width)
        {
            if (Math.Abs(x) <= fFingerMoveHorizThreshold) return false;
            if (curStep == (x < 0 ? GuideStep.SoliderLeft : GuideStep.SoliderRight)) Do(() => hero.AddNewHorizInput_Guide(Math.Sign(x)));
            return true;
        }
        return y > fFingerMoveVertThreshold;
    }

    void Do(Action move)
    {
        move();
        Hide();
    }

    public void SlowDown(float slowDownTime)
    {
        curCountTime = totalCountTime = slowDownTime;
        if (slowDownTime <= 0) Clock.timeScale = 0;
    }

    void UpdateRealTime()
    {
        if (curCountTime <= 0) return;
        curCountTime -= RealTime.deltaTime;
        Clock.timeScale = leftTimeScale = Math.Clamp(curCountTime / totalCountTime, 0, 1);
    }

    public void WakeUp()
    {
        leftTimeScale = 0;
        Clock.timeScale = 1;
        curCountTime = 0;
    }
}
