using System.Collections;
using vusk.MiniGameBase;
using ZivaraRurizuMiniGame;
using Code = RiveraDazo.Kits.ZivaraRurizu.GameConfig.ZivaraRurizuEnter_MsgCode;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Turns taps on plugs and places into moves, counts them, and decides how the level ends.</summary>
public abstract class ZivaraRurizuGame : SorvuSingleton<ZivaraRurizuGame>, IEventSink
{
    public enum GameStaus { LoginInGame, PlayGameing, GameOver, EditorGame }

    static readonly Code[] heard = [Code.STAGE_OPEM, Code.STAGE_RESET, Code.STAGE_PAUSE, Code.STAGE_RESUME, Code.STAGE_FAIL, Code.STAGE_CLOSE];

    public static GameStaus curGameStaus;

    /// <summary>What the freed ropes make of themselves: each level shows the next one.</summary>
    public GameObject[] feasts = [];

    /// <summary>Lifted, waiting for a place.</summary>
    RopePlugger _activeRopePlugger;

    /// <summary>The lifted plug goes there as soon as the rope that is being reeled in has left it.</summary>
    PlugPlace promised;

    /// <summary>Waits until the last rope has gone.</summary>
    RunningTask _corou;

    /// <summary>Leads to the loss after the last step or a bomb.</summary>
    RunningTask losing;

    protected int _totalFree, _totalFreeDone;
    [NotStored] public int numberOfSteps, _numberOfRope, _levelCurrent;

    public static RopeManager ropeManager => RopeManager.instance;
    public static PlugPlacesManager plugPlacesManager => PlugPlacesManager.instance;
    public static LevelsManager levelsManager => LevelsManager.instance;
    public static GameController gameController => GameController.instance;
    public static HangerManager hangerManager => HangerManager.instance;
    public static LockManager lockManager => LockManager.instance;

    internal int freeRopes => _totalFree;
    internal bool isWon => _corou is not null;

    /// <summary>Steps so far.</summary>
    internal int moves { get; private set; }

    public abstract void PlaySound(RopeSound sound, bool stopPrevious = false);

    public override void Start()
    {
        foreach (Code code in heard) EventMessager.RegisterEvent((int)code, this);
    }

    public override void OnDestroy()
    {
        foreach (Code code in heard) EventMessager.UnRegisterEvent((int)code, this);
    }

    public void OnExcute(int code, object param)
    {
        switch ((Code)code)
        {
            case Code.STAGE_RESET:
                ResetGame();
                break;
            case Code.STAGE_PAUSE:
                curGameStaus = GameStaus.LoginInGame;
                gameController.isControllable = false;
                MenuMain.instance.Open();
                break;
            case Code.STAGE_RESUME:
                curGameStaus = GameStaus.PlayGameing;
                TakeTouches();
                // It may have been paused before the play began.
                CheckRopes();
                MenuMain.instance.Close();
                break;
            case Code.STAGE_CLOSE:
                ResetAllData();
                ResetAllScene();
                ResetAllUI();
                break;
        }
    }

    /// <param name="finish">The level is ready.</param>
    protected void LogIn(int level, Action finish)
    {
        ResetAllData();
        curGameStaus = GameStaus.LoginInGame;
        moves = 0;
        foreach (GameObject feast in feasts) feast.SetActive(false);
        levelsManager.Load(level, finish);
        RellqGameUtilities.LevelCurrent = level;
        MenuMain.instance.Open();
    }

    public abstract void LoginInToGame(int level);

    /// <summary>The main panel has faded.</summary>
    public void StartGame()
    {
        curGameStaus = GameStaus.PlayGameing;
        TakeTouches();
        CheckRopes();
        Clock.targetFrameRate = 60;
    }

    /// <summary>Not after the last step or a bomb, where it may have been paused too.</summary>
    internal void TakeTouches() => gameController.isControllable = losing is null;

    static void CheckRopes()
    {
        foreach (Rope rope in ropeManager.ropes.Values) rope.ropeChecker.isCheckFree = !rope.isFree;
    }

    public void OnRodPluggerClicked(RopePlugger plug)
    {
        Rope rope = plug.rodHost;
        if (_activeRopePlugger != null && IsLeaving(plug) && rope.curPlugPlace.curRopePlugger == plug)
        {
            // What one sees there is an empty place.
            OnPlugSlotClicked(rope.curPlugPlace);
            return;
        }
        if (!MayLift(rope))
        {
            Refuse(plug);
            return;
        }
        PlaySound(RopeSound.chainupdown3);
        Log.Info("OnRodPluggerClicked: " + plug.name);
        if (rope.curRodState == RopeState.unplugged)
        {
            Log.Info("绳子放下");
            if (plug != _activeRopePlugger) return;
            if (!rope.isFree) rope.SetPlugged();
            Activate(null);
        }
        else
        {
            Log.Info("绳子抬起");
            if (_activeRopePlugger != null) Refuse(plug);
            if (_activeRopePlugger != null || rope.isFree) return;
            rope.SetUnPlugged();
            Activate(plug);
        }
    }

    public void OnPlugSlotClicked(PlugPlace place)
    {
        Log.Info("OnPlugSlotClicked: " + place.name);
        if (_activeRopePlugger == null) return;
        if (!MayTake(place))
        {
            Refuse(_activeRopePlugger);
            return;
        }
        Rope rope = _activeRopePlugger.rodHost;
        if (rope.curPlugPlace == place)
        {
            Log.Info("相同地方");
            if (!rope.isFree) rope.SetPlugged();
        }
        else if (IsLeaving(place.curRopePlugger))
        {
            promised = place;
            InvitePlug();
            return;
        }
        else if (place.curRopePlugger != null)
        {
            Refuse(place.curRopePlugger);
            return;
        }
        else
        {
            Log.Info("不同地方,交换");
            if (!rope.isFree) SwapPlugPlace(_activeRopePlugger, place);
            Moved();
        }
        Activate(null);
    }

    internal bool IsLifted(RopePlugger plug) => plug == _activeRopePlugger;

    /// <summary>A finger has drawn the lifted plug to a place, or to none. One that finds no place goes back: in the air it would keep the others from being lifted.</summary>
    internal void LetGo(RopePlugger plug, PlugPlace place)
    {
        if (place != null) OnPlugSlotClicked(place);
        if (!IsLifted(plug) || promised != null) return;
        PlugPlace home = plug.rodHost.curPlugPlace;
        if (MayTake(home)) OnPlugSlotClicked(home);
        else plug.rodHost.SetUnPlugged();
    }

    static bool IsLeaving(RopePlugger plug) => plug != null && plug.rodHost.isFree;

    void Activate(RopePlugger plug)
    {
        _activeRopePlugger = plug;
        promised = null;
        InvitePlug();
    }

    /// <summary>While a plug is lifted, the places that would take it call for it, or only the one that was chosen.</summary>
    void InvitePlug()
    {
        foreach (PlugPlace place in plugPlacesManager.plugPlaces.Values)
            place.Invite(_activeRopePlugger != null && (promised == null ? (place.curRopePlugger == null || IsLeaving(place.curRopePlugger)) && MayTake(place) : place == promised));
    }

    /// <summary>A freed rope has gone, and its place can be taken.</summary>
    void Vacated()
    {
        _totalFreeDone++;
        if (promised != null && promised.curRopePlugger == null && gameController.isControllable) OnPlugSlotClicked(promised);
    }

    /// <summary>Not now: it shakes its head.</summary>
    protected virtual void Refuse(RopePlugger plug) => plug.transform.PunchRotation(new Vector3(0, 35, 0), 0.35f);

    /// <summary>The lesson of the first level allows one move only.</summary>
    protected virtual bool MayLift(Rope rope) => true;
    protected virtual bool MayTake(PlugPlace place) => true;
    protected virtual void Moved() { }

    public void SwapPlugPlace(RopePlugger plug, PlugPlace place)
    {
        PlaySound(RopeSound.chainupdown3);
        Rope rope = plug.rodHost;
        rope.curPlugPlace.curRopePlugger = null;
        rope.curPlugPlace = place;
        place.curRopePlugger = plug;
        rope.SetPlugged();
        if (curGameStaus == GameStaus.EditorGame) return;

        StartTask(Explain(rope));
        moves++;
        if (--RellqGameUtilities.NumberOfStepsCurrent < 1)
        {
            gameController.isControllable = false;
            losing = StartTask(StepOverGameOver());
        }
        else if (rope.explosionCountdown >= 1) CountDown(rope);
    }

    /// <summary>A rope that crosses nothing and still stays: what holds it back shows itself.</summary>
    static IEnumerator Explain(Rope rope)
    {
        yield return Wait.Seconds(0.7f);
        if (rope == null || rope.isFree || rope.isPluggerBusy || rope.curRodState == RopeState.unplugged || rope.ropeChecker.IsCrossed()) yield break;
        var jump = new Vector3(0.4f, 0.4f, 0.4f);
        if (rope.IsLocking() && lockManager.curLocker != null) lockManager.curLocker.transform.PunchScale(jump, 0.6f);
        if (rope.IsSameColor()) yield break;
        foreach (PlugPlace place in plugPlacesManager.plugPlaces.Values)
            if (place.colorID == rope.colorID) place.transform.PunchScale(jump, 0.6f);
    }

    void CountDown(Rope rope)
    {
        if (--rope.ExplosionCountdownCurrent >= 1) return;
        Log.Info("炸弹次数为0 开始检测当前绳子会不会消除");
        rope.ropeChecker.ChecIsFreeForGameOver(() =>
        {
            Log.Info("检测没有消除并且炸弹次数为0 触碰炸弹 结束游戏");
            rope.boomer.Explosion();
            gameController.isControllable = false;
            // The last step may have come in the meantime.
            losing?.Stop();
            losing = StartTask(BoomerOverGameOver());
        }, () => Log.Info("绳子消除了 不引爆炸弹"));
    }

    IEnumerator BoomerOverGameOver()
    {
        yield return Wait.Seconds(1);
        Log.Info("BoomerOverGameOver---------------------------------");
        GameOver(false);
    }

    IEnumerator StepOverGameOver()
    {
        yield return Wait.Seconds(1);
        // One that lies free is still on its way out, and the others may come free after it.
        while (ropeManager.ropes.Values.Any(rope => rope.isLeaving)) yield return null;
        Log.Info("检测当前绳子有没有消除完毕");
        List<Rope> left = [.. ropeManager.ropes.Values.Where(rope => !rope.isFree)];
        Log.Info("还剩下:" + left.Count);
        // The result takes another moment, but it is certain, and the player waits.
        if (left.Count > 0) End(isWin: false);
        OutOfSteps(left);
    }

    /// <summary>The last step was made, and these ropes are still crossed.</summary>
    protected abstract void OutOfSteps(List<Rope> left);

    /// <summary>A rope crosses no other one any more.</summary>
    public void IsFree(Rope rope)
    {
        if (curGameStaus == GameStaus.EditorGame) return;
        _totalFree++;
        Log.Info("@LOG IsFree: " + _totalFree + "/" + _numberOfRope);
        if (_totalFree == _numberOfRope)
        {
            Log.Info("绳子全部解开 结束游戏");
            _corou?.Stop();
            _corou = StartTask(ShowWellDone());
        }
        rope.SetFree(Vacated);
        InvitePlug();
    }

    IEnumerator ShowWellDone()
    {
        Log.Info("@LOG LoadNextLevel");
        while (_totalFreeDone < _numberOfRope) yield return null;
        GameOver(true);
    }

    public void GameOver(bool isWin)
    {
        if (curGameStaus == GameStaus.EditorGame) return;
        gameController.isControllable = false;
        End(isWin);
        EventMessager.SendEvent((int)(isWin ? Code.GAME_SUCCESS : Code.GAME_FAIL), null);
    }

    /// <summary>The result may be told more than once, and is shown once.</summary>
    void End(bool isWin)
    {
        if (curGameStaus != GameStaus.GameOver) ShowEnd(isWin);
        curGameStaus = GameStaus.GameOver;
    }

    protected virtual void ShowEnd(bool isWin)
    {
        MusicController.Instance.PlayFX(isWin ? "win" : "lose");
        if (isWin)
        {
            for (int side = -1; side <= 1; side++) gameController.AddConfetti(side * 1.3f, 4 - side * side, 0);
            if (feasts.Length > 0) feasts[(RellqGameUtilities.LevelCurrent - 1) % feasts.Length].SetActive(true);
        }
        foreach (Rope rope in ropeManager.ropes.Values)
            if (!rope.isFree) rope.ropePlugger.transform.PunchRotation(new Vector3(0, 50, 0), 1);
    }

    public void LoadNextLevel()
    {
        _totalFree = _totalFreeDone = 0;
        foreach (Rope rope in ropeManager.ropes.Values) rope.OnNextLevel();
        RellqGameUtilities.LevelCurrent++;
        LoginInToGame(RellqGameUtilities.LevelCurrent);
    }

    public void EditorMode()
    {
        gameController.isControllable = true;
        curGameStaus = GameStaus.EditorGame;
    }

    public void EditorModeExit()
    {
        ResetAllData();
        ResetAllScene();
        LoginInToGame(RellqGameUtilities.LevelCurrent);
    }

    public virtual void ResetGame()
    {
        ResetAllData();
        ResetAllScene();
        ResetAllUI();
        instance.LoginInToGame(RellqGameUtilities.LevelCurrent);
    }

    public void ResetAllData()
    {
        // What an attempt was about to tell says nothing about the next one.
        _corou?.Stop();
        losing?.Stop();
        _corou = losing = null;
        _activeRopePlugger = null;
        promised = null;
        gameController.isControllable = false;
        _totalFree = _totalFreeDone = 0;
    }

    public void ResetAllScene()
    {
        ropeManager.RemoveAll();
        plugPlacesManager.RemoveAll();
        hangerManager.RemoveAll();
        lockManager.RemoveAll();
    }

    public void ResetAllUI()
    {
        MenuMain.instance.Close();
        MenuEditor.instance.Close();
        MenuWellDone.instance.Close();
        MenuAddPlugPlace.instance.Close();
        MenuAddRope.instance.Close();
        MenuAddHanger.instance.Close();
    }

    public void DestroyObj(GameObject o) => Destroy(o);
}
