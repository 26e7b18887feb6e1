namespace ZizedOzoziru.QoppGame;

/// <summary>Lets a target come into view, at its time and in its own way; a second later its script begins.</summary>
public class BattleBornBehaviour : Component
{
    /// <summary>Seconds; below 0 it is there at once.</summary>
    float _delayTime;
    ShowType _showType;
    Animator _animator;

    public override void Awake() => _animator = GetComponent<Animator>();

    public void InitShowData(float delayTime, ShowType showType) => (_delayTime, _showType) = (delayTime, showType);

    /// <summary>Game time at which it comes; infinite once it does.</summary>
    internal float due { get; private set; } = float.PositiveInfinity;

    public void PlayBorn()
    {
        gameObject.SetActive(false);
        if (_delayTime < 0) OnBornEvent();
        else Wait(_delayTime);
    }

    void Wait(float seconds)
    {
        due = Clock.time + seconds;
        TimerUtils.Add(seconds, 1, OnBornEvent);
    }

    /// <summary>It comes so much earlier.</summary>
    internal void Hasten(float seconds)
    {
        TimerUtils.Remove(OnBornEvent);
        Wait(MathF.Max(0, due - seconds - Clock.time));
    }

    public void OnBornEvent(object param = null)
    {
        due = float.PositiveInfinity;
        if (_showType == ShowType.ShowWithEffect)
        {
            PlayBornEffect();
            TimerUtils.Add(0.5f, 1, OnShowEvent);
            return;
        }
        OnShowEvent();
        if (_animator != null && _showType is ShowType.LeftJump or ShowType.RightJump) _animator.Play(_showType == ShowType.LeftJump ? "JumpL" : "JumpR");
    }

    public void OnShowEvent(object param = null)
    {
        gameObject.SetActive(true);
        TimerUtils.Add(1, 1, OnBornDone);
    }

    public void OnBornDone(object param = null)
    {
        // Who fell in his first second would get up again.
        if (GetComponent<BattleRoleBehaviour>().Exists(out BattleRoleBehaviour role) && role.isDead) return;
        if (GetComponent<BattleAIBehaviour>().Exists(out BattleAIBehaviour script)) script.SetRun(true);
    }

    public void PlayBornEffect()
    {
        GameObject smoke = BundleLoader.LoadBattleAndInstantiate("Battle/Effect/Smoke");
        if (smoke == null) return;
        smoke.transform.SetParent(transform.parent);
        smoke.transform.SetLocalPose(transform.localPosition + Vector3.up * 1.3f, Rotation.identity);
        smoke.FindOrAdd<DelayedDestroyController>().DelayDestroy(2);
    }

    public override void OnDestroy()
    {
        TimerUtils.Remove(OnBornEvent);
        TimerUtils.Remove(OnShowEvent);
        TimerUtils.Remove(OnBornDone);
    }
}
