using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>The time of a round: a bar that runs out. Then a heart is lost, and it starts anew.</summary>
public class GameCounter : Component, IUseEvents
{
    /// <summary>Seconds that the game stands after a lost heart.</summary>
    const float Pause = 1.5f;
    const int FrozenSlowness = 3;

    /// <summary>Lies over the dogs as long as none answers.</summary>
    public GameObject Rest;

    Action _countDown;
    float timer;
    float _totalTime = TempGameProcessManager.FullBar;

    /// <summary>The one that the bar was last filled for.</summary>
    int round;

    static TypeEventSystem events => GamePlayParams.MainEventSystem;
    static bool isOver => GamePlayParams.GameCurrentState is GameCurrentState.HaveWon or GameCurrentState.HaveFailed;

    public override void Awake() => RegisterAllEvents();

    public void RegisterAllEvents()
    {
        this.Listen<StartCounterEvent>(StartTimer);
        this.Listen<StopCounterForSecondsEvent>(SelfStopCounter);
        this.Listen<StopTimerEvent>(StopTimer);
        this.Listen<ContinueTimerEvent>(ContinueTimer);
        this.Listen<FuncResetTimerEvent>(FuncResetTimer);
        this.Listen<FreezeDogWithEffectEvent>(FuncFreeze);
    }

    public void UnRegisterAllEvents() { }

    public override void Update() => _countDown?.Invoke();

    public void StartTimer(StartCounterEvent e)
    {
        // A round that was given up while its prop was presented.
        if (isOver) return;
        Fill();
        events.Send(new UISliderSetMaxEvent { fill = _totalTime });
    }

    void Fill() => (timer, _countDown, round) = (_totalTime, CountDown, GamePlayParams.RoundCounter.Value);

    public void StopTimer(StopTimerEvent e)
    {
        _countDown = null;
        events.Send<RemoveDogClickFuncEvent>();
        events.Send(new UIPropButtonAvailabilitySetEvent { Availaiblity = false });
    }

    public void ContinueTimer(ContinueTimerEvent e)
    {
        // A prop may end after the game was given up.
        if (isOver) return;
        // Or before its round has begun: what was left of the last one does not count.
        if (round == GamePlayParams.RoundCounter.Value) _countDown = CountDown;
        else Fill();
        LetPlay();
    }

    static void LetPlay()
    {
        events.Send<ReAddDogClickFuncEvent>();
        events.Send(new UIPropButtonAvailabilitySetEvent { Availaiblity = true });
    }

    public void RestartTimerSelf()
    {
        if (isOver) return;
        StartTimer(null);
        LetPlay();
    }

    void CountDown()
    {
        timer -= GamePlayParams.RoundSpeed * Clock.deltaTime;
        if (timer <= 0)
        {
            timer = 0;
            TimeUp();
        }
        events.Send(new UISliderSetValueEvent { fill = timer });
    }

    void TimeUp()
    {
        GamePlayParams.Heart.Value--;
        events.Send<CameraShakeEffect>();
    }

    public void SelfStopCounter(StopCounterForSecondsEvent e) => StartTask(StopAndRestart());

    IEnumerator StopAndRestart()
    {
        // The first lesson has no time limit, and a wrong tap there brings none.
        bool ran = _countDown is not null;
        StopTimer(null);
        Rest.SetActive(true);
        yield return Wait.Seconds(Pause);
        Rest.SetActive(false);
        if (isOver) yield break;
        if (ran) Fill();
        events.Send<ReAddDogClickFuncEvent>();
        if (GamePlayParams.IsFirstRound) yield break;
        Log.Info("Reset Prop");
        events.Send(new UIPropButtonAvailabilitySetEvent { Availaiblity = true });
    }

    public void FuncFreeze(FreezeDogWithEffectEvent e) => StartTask(Freeze());

    static IEnumerator Freeze()
    {
        float speed = GamePlayParams.RoundSpeed;
        GamePlayParams.RoundSpeed /= FrozenSlowness;
        yield return Wait.Seconds(GamePlayParams.FreezeWaitTimePre + GamePlayParams.FreezeWaitTimeAf);
        // Kept: also when another round has begun since.
        GamePlayParams.RoundSpeed = speed;
    }

    public void FuncResetTimer(FuncResetTimerEvent e) => StartTask(Refill());

    IEnumerator Refill()
    {
        StopTimer(null);
        events.Send<UISliderShineEffectEvent>();
        float processTime = GamePlayParams.ResetTimerWaitTime, restTime = (_totalTime - timer) / processTime;
        for (float elapsed = 0; elapsed < processTime;)
        {
            yield return Wait.FrameEnd;
            elapsed += Clock.deltaTime;
            timer += Clock.deltaTime * restTime;
            events.Send(new UISliderSetValueEvent { fill = timer });
        }
        RestartTimerSelf();
    }

    /// <summary>A wide field has no time limit.</summary>
    public void SelfDestroy()
    {
        events.UnRegister<StartCounterEvent>(StartTimer);
        events.UnRegister<StopCounterForSecondsEvent>(SelfStopCounter);
        events.UnRegister<StopTimerEvent>(StopTimer);
        events.UnRegister<ContinueTimerEvent>(ContinueTimer);
        events.UnRegister<FuncResetTimerEvent>(FuncResetTimer);
        events.UnRegister<FreezeDogWithEffectEvent>(FuncFreeze);
        Destroy(this);
    }
}
