namespace vuskDaroRavuve.Scripts;

public partial class Role
{
    const float WidenTime = 0.3f;

    /// <summary>A fever, a speed buff or a slow-down runs; meanwhile no energy is gathered.</summary>
    [NotStored] public bool isSpeedUp;

    /// <summary>Of the last speed-up, for the gauge.</summary>
    [NotStored] public float speedUpStartTime;

    /// <summary>Shares of the speed, more and less.</summary>
    [NotStored] public float speedUpBuff, speedDownBuff;

    /// <summary>How wide the cutter is now.</summary>
    [NotStored] public float scaleBuff = 1;
    RunningTask speedUpCor, speedDownCor, scaleUpCor;

    /// <summary>A fever. During one that runs its time begins anew; a stronger speed buff goes on.</summary>
    public void ToSpeedUp()
    {
        if (speedUpBuff > 0)
        {
            if (speedUpBuff >= velocityFactor) return;
            CalmDown();
        }
        Cheer();
        if (scaleBuff == 1)
        {
            scaleBuff = scissorScaleFactor;
            Widen(scissorScaleFactor);
            PlayEffectAnim();
            Bounce();
        }
        SpeedUp(velocityFactor - 1, SpeedUpTimeSpan);
    }

    void Cheer()
    {
        if (!isPlayer) return;
        if (!isSpeedUp) CsMessageManager.sendMessage(GameEvent.SHOW_TIP2, "FEVER!!!");
        Vibrate();
    }

    void Vibrate()
    {
        if (isPlayer && DataManager.Instance.settingData.isOpenShake) Haptics.Vibrate();
    }

    void SpeedUp(float more, float seconds)
    {
        speedUpBuff += more;
        speedUpStartTime = Clock.time;
        isSpeedUp = true;
        PlayEffectAnim();
        After(ref speedUpCor, seconds, OnSpeedUpEnd);
    }

    void CalmDown()
    {
        CoroutineHelper.Instance.StopCor(speedUpCor);
        speedUpCor = null;
        isSpeedUp = false;
        energy = tipEnergy = speedUpBuff = 0;
        PlayEffectAnim();
    }

    public void OnSpeedUpEnd()
    {
        if (this == null) return;
        CalmDown();
        if (scaleBuff != scissorScaleFactor) return;
        Widen(1);
        scaleBuff = 1;
    }

    /// <param name="scale">Of the cutter's width. A smaller one than that which runs is ignored.</param>
    public void OnScaleUp(float scale, float effectTime)
    {
        if (scaleUpCor is not null && scale < scaleBuff) return;
        scaleBuff = scale;
        myScissorShelf.transform.localScale = myScissorScale;
        Widen(scale);
        Bounce();
        After(ref scaleUpCor, effectTime, () =>
        {
            scaleUpCor = null;
            Widen(1);
            scaleBuff = 1;
        });
    }

    /// <param name="speedBuff">A share of the speed. One that is not greater than that which runs is ignored.</param>
    public void OnSpeedUpBuff(float speedBuff, float effectTime)
    {
        if (speedUpBuff > 0)
        {
            if (speedBuff <= speedUpBuff) return;
            OnSpeedUpEnd();
        }
        Cheer();
        SpeedUp(speedBuff, effectTime);
    }

    /// <summary>A brake. It ends what makes faster or wider.</summary>
    public void OnSpeedDownBuff(float speedBuff, float effectTime)
    {
        if (speedUpBuff > 0)
        {
            CoroutineHelper.Instance.StopCor(scaleUpCor);
            scaleUpCor = null;
            Widen(1);
            scaleBuff = 1;
            OnSpeedUpEnd();
        }
        Vibrate();
        speedDownBuff += speedBuff;
        isSpeedUp = true;
        // The gauge shows no rest of the fever that is over.
        speedUpStartTime = Clock.time - SpeedUpTimeSpan;
        After(ref speedDownCor, effectTime, OnSpeedDownEnd);
    }

    public void OnSpeedDownEnd()
    {
        if (this == null) return;
        speedDownCor = null;
        isSpeedUp = false;
        energy = tipEnergy = speedDownBuff = 0;
        PlayEffectAnim();
    }

    /// <summary>Takes the place of the call that waits already.</summary>
    void After(ref RunningTask waiting, float seconds, Action call)
    {
        CoroutineHelper.Instance.StopCor(waiting);
        waiting = CoroutineHelper.Instance.Delay(seconds, () =>
        {
            if (this != null) call();
        });
    }

    void Widen(float factor) => myScissorShelf.transform.TweenScaleAxis(0, myScissorScale.x * factor, WidenTime);

    void Bounce()
    {
        Transform model = myHarvester.transform;
        model.localScale = Vector3.one;
        model.TweenScale(new Vector3(1.3f, 1, 1.3f), 0.2f).Ease(Ease.Linear).Loop(2, true);
    }
}
