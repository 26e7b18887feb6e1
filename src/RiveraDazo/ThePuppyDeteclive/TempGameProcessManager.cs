/*
 * Drives a level through observable values in GamePlayParams. Setting LevelData hooks one round
 * handler to RoundCounter and leads to GameStartEvent, at once or after the new dog is announced.
 * The start raises RoundCounter to 1, and its handler has the dogs placed. Correct finds raise
 * CurrentRoundCorrectDogNum; when it reaches GoNextRoundDogNum, RoundCounter goes up again, until
 * the handler finds no round left and sends a delayed GameWinEvent. Hearts take the other way: at
 * 0 they send GameFailEvent.
 */
using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>Leads through a level: announces its new breed, counts rounds and hearts, and decides who wins.</summary>
public class TempGameProcessManager : LevelSingle<TempGameProcessManager>, IUseGameProcessEvents, ExtensionToolDelay
{
    /// <summary>The level's time bar: it always holds so much, and runs the faster.</summary>
    public const float FullBar = 6;

    /// <summary>Seconds between two rounds, and from the last find to the win.</summary>
    const float NextRound = 1.5f, BeforeWin = 2;

    /// <summary>
    /// True until dogs are first placed: that wish goes out at once, later ones wait NextRound
    /// seconds.
    /// </summary>
    bool _firstRound = true;

    /// <summary>A wide field has its dogs.</summary>
    bool goScrollRoundAlready;

    LevelData _levelData;

    /// <summary>Writing it starts the level.</summary>
    public LevelData LevelData
    {
        set
        {
            _levelData = value;
            EnterLevel();
        }
    }

    static TypeEventSystem events => GamePlayParams.MainEventSystem;

    public override void Awake()
    {
        BecomeInstance();
        RegisterAllEvents();
    }

    public override void OnDestroy() => UnRegisterAllEvents();

    public void RegisterAllEvents()
    {
        // These values are static and outlast this object, so each += needs its -= in
        // UnRegisterAllEvents, or a destroyed manager would go on being called.
        GamePlayParams.Heart.OnValueIncrease += OnHeartIncreaseFunc;
        GamePlayParams.Heart.OnValueDecrease += OnHeartDecreaseFunc;
        GamePlayParams.Heart.OnValueChanged += OnHeartChangedUI;
        GamePlayParams.CurrentRoundCorrectDogNum.OnValueIncrease += OnCurrentRoundCorrectDogNumInCreased;
        this.Listen<GameStartEvent>(OnGameStart);
        this.Listen<GameWinEvent>(OnGameWin);
        this.Listen<GameFailEvent>(OnGameFail);
    }

    public void UnRegisterAllEvents()
    {
        GamePlayParams.Heart.OnValueIncrease -= OnHeartIncreaseFunc;
        GamePlayParams.Heart.OnValueDecrease -= OnHeartDecreaseFunc;
        GamePlayParams.Heart.OnValueChanged -= OnHeartChangedUI;
        GamePlayParams.CurrentRoundCorrectDogNum.OnValueIncrease -= OnCurrentRoundCorrectDogNumInCreased;
        // EnterLevel attaches just one of these two. Removing a handler that isn't attached does
        // nothing, so there is no need to ask which.
        GamePlayParams.RoundCounter.OnValueIncrease -= GoNextRound;
        GamePlayParams.RoundCounter.OnValueIncrease -= GoScrollRound;
    }

    void EnterLevel()
    {
        int level = _levelData.LevelIndex;
        // What became of the last level says nothing about this one, which can be given up before it starts.
        GamePlayParams.GameCurrentState = GameCurrentState.NotStarted;
        GamePlayParams.NewDogAnimeSpeed = -1;
        GamePlayParams.IsScrollLevel |= GamePlayParams.IsScroll(level);
        events.Send(new UIPropButtonAvailabilitySetEvent { Availaiblity = false });
        // Finds that a wide field asks for: 2 on level 4, 4 on other levels. An ordinary round
        // asks for 1.
        int wanted = level == 4 ? 2 : 4;
        if (GamePlayParams.IsScroll(level))
        {
            // Has to be hooked up before GameStartEvent goes out: OnGameStart raises RoundCounter,
            // and without a handler no dogs would be placed.
            GamePlayParams.RoundCounter.OnValueIncrease += GoScrollRound;
            GamePlayParams.GoNextRoundDogNum.Value = wanted;
            if (GetComponent<GameCounter>().Exists(out GameCounter counter)) counter.SelfDestroy();
            events.Send<ChangeBackGroundEvent>();
        }
        else
        {
            GamePlayParams.RoundCounter.OnValueIncrease += GoNextRound;
            GamePlayParams.GoNextRoundDogNum.Value = 1;
        }

        // The level number also picks the breed: level 3 announces the DogType parsed from 3.
        // Levels above DogTypeTotal have nothing to announce and start right away.
        if (level <= GamePlayParams.DogTypeTotal)
        {
            events.Send(new GameNewDogEvent { NewDog = Extension03.ParseTEnum<DogType>(level) });
            StartTask(StartLater());
        }
        else
        {
            Log.Info("关卡进入，没有新种类或变形");
            // On this path the start goes out before the prop and head events below; with a new
            // dog it follows them.
            events.Send<GameStartEvent>();
        }
        // Level 1 sends 1, level 2 sends 2, and from PropTotal on the number stays at PropTotal.
        events.Send(new UIPropAvailableButtonIndexSetEvent { index = Math.Min(level, GamePlayParams.PropTotal) });
        // One head for each find: a wide field counts the dogs wanted, an ordinary level its
        // rounds, as each of them asks for one dog.
        events.Send(new SetDogHeadTotalEvent { Count = GamePlayParams.IsScroll(level) ? wanted : _levelData.RoundNum });
    }

    IEnumerator StartLater()
    {
        yield return Wait.Seconds(GamePlayParams.ShowNewDogWaitTimeMid + GamePlayParams.ShowNewDogWaitTimeAft + GamePlayParams.ShowNewDogWaitTimeMid);
        events.Send<GameStartEvent>();
    }

    static IEnumerator SendLater<T>(float seconds, T e)
    {
        yield return Wait.Seconds(seconds);
        events.Send(e);
    }

    public void OnGameStart(GameStartEvent e)
    {
        GamePlayParams.GameCurrentState = GameCurrentState.InProcess;
        // Going through 0 first makes the next line a step from 0 to 1, so the handler hears of
        // round 1 whatever the counter held before.
        GamePlayParams.RoundCounter.Value = 0;
        GamePlayParams.RoundCounter.Value++;
        SetHeartFull();
    }

    public void SetHeartFull() => GamePlayParams.Heart.Value = GamePlayParams.MAXHEART;

    public void OnGameWin(GameWinEvent e) => Stop(GameCurrentState.HaveWon);

    public void OnGameFail(GameFailEvent e)
    {
        // Whoever gives up gets no further round, and no late win.
        StopTasks();
        Stop(GameCurrentState.HaveFailed);
    }

    static void Stop(GameCurrentState state)
    {
        // Set before the event goes out, so that whoever hears StopTimerEvent can already read the
        // outcome.
        GamePlayParams.GameCurrentState = state;
        GamePlayParams.ClearDogFunc();
        events.Send<StopTimerEvent>();
    }

    public void OnHeartIncreaseFunc(int heart) { }

    public void OnHeartDecreaseFunc(int heart)
    {
        Log.Warning("Heart减一，当前Heart：" + heart);
        // With hearts left, the loss only sends StopCounterForSecondsEvent. The check of the state
        // keeps a level that is already lost from sending GameFailEvent again.
        if (heart != 0 || GamePlayParams.GameCurrentState == GameCurrentState.HaveFailed)
        {
            events.Send<StopCounterForSecondsEvent>();
            return;
        }
        Log.Info("生命值为0，游戏失败");
        events.Send<GameFailEvent>();
    }

    /// <summary>
    /// Lost hearts are counted from MAXHEART: if that were 3, a value of 2 would report 2 alive and
    /// 1 dead.
    /// </summary>
    public void OnHeartChangedUI(int heart) => events.Send(new HeartEvent { HeartAliveNum = heart, HeartDeadNum = GamePlayParams.MAXHEART - heart, HeartMaxNum = GamePlayParams.MAXHEART });
    public void OnMaxHeartChangedUI(int max) => events.Send(new MaxHeartEvent { MaxHeart = max });

    public void OnCurrentRoundCorrectDogNumInCreased(int count)
    {
        if (count > GamePlayParams.GoNextRoundDogNum.Value) Log.Error("当前点击到的Dog数量大于了轮次需求的数量，请检查程序流程");
        // Only the find that reaches the number exactly ends the round: with 4 wanted, finds 1 to
        // 3 return here.
        if (count != GamePlayParams.GoNextRoundDogNum.Value) return;
        GamePlayParams.RoundCounter.Value++;
        // Lowering the count raises no increase, so this doesn't lead back into this handler.
        GamePlayParams.CurrentRoundCorrectDogNum.Value = 0;
    }

    /// <summary>
    /// Rounds count from 1 and the list from 0, so round 1 reads RoundDatas[0]. Round 0, or one
    /// beyond the list, throws.
    /// </summary>
    EachRoundData Round(int round) => _levelData.RoundDatas[round - 1];

    void PlaceDogs(int dogs, int ofBreed)
    {
        var wish = new PlaceDogsEvent { DogNum = dogs, TargetDogNumRequire = ofBreed };
        if (_firstRound) events.Send(wish);
        else StartTask(SendLater(NextRound, wish));
        _firstRound = false;
    }

    void ClearRound()
    {
        GamePlayParams.ClearDogFunc();
        // The speed at which a full bar empties in Counter seconds: 30 seconds give 6 / 30 = 0.2 a
        // second, 15 give 0.4.
        GamePlayParams.RoundSpeed = FullBar / _levelData.Counter;
    }

    void WinSoon()
    {
        ThePuppyDetecliveEnter.Instance.Celebrate();
        // Taps are switched off during the wait, so that no late wrong tap can cost a heart before
        // the win is sent.
        events.Send<RemoveDogClickFuncEvent>();
        StartTask(SendLater(BeforeWin, new GameWinEvent()));
    }

    public void GoNextRound(int round)
    {
        // With a RoundNum of 5, rounds 1 to 5 place dogs, and the step to 6, after the fifth find,
        // wins.
        if (round > _levelData.RoundNum)
        {
            WinSoon();
            return;
        }
        ClearRound();
        PlaceDogs(Round(round).DogNumber, Round(round).TargetDogNumRequire);
    }

    public void GoScrollRound(int round)
    {
        Log.Info("Go Scroll Level");
        // A wide field is filled once. The second call comes when all wanted dogs are found, and
        // wins.
        if (goScrollRoundAlready)
        {
            // Set now and not only with the delayed GameWinEvent: ScrollManager reads it when the
            // finger lifts, and would otherwise let dogs be tapped again during the wait.
            GamePlayParams.GameCurrentState = GameCurrentState.HaveWon;
            WinSoon();
            return;
        }
        ClearRound();
        // For a wide field RoundNum is the number of dogs to place, not a number of rounds.
        if (_firstRound) PlaceDogs(_levelData.RoundNum, 0);
        else PlaceDogs(Round(round).DogNumber, Round(round).TargetDogNumRequire);
        goScrollRoundAlready = true;
    }

    /// <summary>Rounds with a settlement at the end, for a level that wants them in place of <see cref="GoNextRound"/>.</summary>
    public void OnGoNextRound(int round)
    {
        // With a RoundNum of 5, rounds 1 to 4 are ordinary, round 5 is the settlement with 4
        // hearts and 5 dogs to find, and a step to 6 wins.
        if (round > _levelData.RoundNum)
        {
            events.Send<GameWinEvent>();
            return;
        }
        if (round < _levelData.RoundNum)
        {
            ClearRound();
            new GoNextRoundCommand().Execute(Round(round), _levelData.AvailableDogs, NextRound);
            return;
        }
        GamePlayParams.IsClearRound = true;
        GamePlayParams.ClearDogFunc();
        events.Send<EnterClearRoundEvent>();
        GamePlayParams.Heart.Value = GamePlayParams.MaxHeart.Value = _levelData.RoundNum - 1;
        Log.Info($"当前心心：{GamePlayParams.Heart.Value}，当前满心：{GamePlayParams.MaxHeart.Value}");
        GamePlayParams.GoNextRoundDogNum.Value = _levelData.RoundNum;
        Log.Info("前往结算轮次，先关闭UI，停止计时");
        new GoNextRoundCommand().ExecuteClear(new ClearRoundInfo { HeartNum = _levelData.RoundNum - 1, CorrectDogNumRequire = _levelData.RoundNum, DogInfo = _levelData.AvailableDogs }, NextRound);
    }
}
