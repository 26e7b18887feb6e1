/*
 * Runs a race from the slider's first move to its result. The state goes from Default to Running
 * in StartGame, to Complete when the player's side arrives, fails or runs out of time, and back to
 * Default in Restart. Reports come in through Succ and Failed; a rival's report never ends the
 * race, but sets the flag that decides whether the player's later arrival wins. The remaining time
 * goes out through EventMgr, and the slider's value is passed on to the player's lane.
 */
using RiveraDazo.Kits;
using System.Collections;

namespace DazidAzu;

/// <summary>The race: its state, its clock, and who came first.</summary>
public class LevelMgr : LevelPart<LevelMgr>
{
    /// <summary>The course, and its present copy below the level.</summary>
    public GameObject PrefabLevel, ObjScene;
    public GameObject PrefabAudio;

    /// <summary>In seconds.</summary>
    public float LimitTime = 120;

    /// <summary>Those that the runner may get.</summary>
    public int[] Skins = [];

    readonly EvtTimerUpdate _evtTimer = new();
    Action _evtStartGame;
    GameState _gameState;
    int _levelId, _skin;
    bool _meSucc, _aiSucc, _isSucc;
    DazidAzuMgr[] _dazidAzuMgrs = [];
    DazidAzuMgr _smmMe;
    float _curGameTime;

    /// <summary>Seconds that the race has run.</summary>
    public float raceTime => _curGameTime;

    public override void Awake()
    {
        base.Awake();
        Copy(PrefabAudio, transform);
        if (Skins.Length > 0) _skin = Chance.Range(0, Skins.Length);
        ResetRace();
    }

    public override void Start() => TellTime();

    void ResetRace()
    {
        (_meSucc, _aiSucc, _isSucc, _curGameTime) = (false, false, false, 0);
        _gameState = GameState.Default;
        TellTime();
        EventMgr.Instance.EvtAiSucc?.Invoke(false);
        _dazidAzuMgrs = GetComponentsInChildren<DazidAzuMgr>();
        // The last lane that isn't the rival's is the player's; without one this stays null, so
        // its users check for that.
        _smmMe = Array.FindLast(_dazidAzuMgrs, lane => !lane.IsAi);
        if (_smmMe == null || !_smmMe.GenAiDat || _dazidAzuMgrs.Length < 2) return;
        // Nobody runs beside a run that is recorded.
        foreach (DazidAzuMgr lane in _dazidAzuMgrs)
            if (lane.IsAi) lane.gameObject.SetActive(false);
    }

    /// <summary>
    /// One event object is filled anew for every call, so a listener that keeps it sees it change.
    /// It carries what is left: 30 seconds run of 120 give 90.
    /// </summary>
    void TellTime()
    {
        _evtTimer.SetData(true, LimitTime - _curGameTime);
        EventMgr.Instance.EvtTimer?.Invoke(_evtTimer);
    }

    public void Init(int levelId)
    {
        _levelId = levelId;
        ShowFirstGuide();
    }

    void ShowFirstGuide()
    {
        if (!Slider(out Joystick slider)) return;
        if (_levelId == 1) slider.SetGuide1();
        // The array is filled before ResetRace switches rivals off, so it still counts them.
        if (_levelId == 4 && _dazidAzuMgrs.Length >= 2) slider.SetAiGuide();
    }

    bool Slider(out Joystick slider) => (slider = GetComponentInChildren<Joystick>()) != null;

    /// <summary>The slider's first move.</summary>
    public void StartGame()
    {
        _gameState = GameState.Running;
        _evtStartGame?.Invoke();
        _curGameTime = 0;
        TellTime();
    }

    public override void Update()
    {
        // The clock stands still in any other state. After a guide, Joystick goes on through
        // SetGameState, which keeps the time run, whereas StartGame sets it to zero.
        if (_gameState != GameState.Running) return;
        _curGameTime += Clock.deltaTime;
        TellTime();
        if (_curGameTime >= LimitTime) Failed(true, GameEnter.Instance.tooLate);
    }

    public void JoystickValueChange(float value)
    {
        if (_smmMe != null) _smmMe.JoystickValueSmoothChange(value);
    }

    /// <summary>
    /// The rival's arrival is only noted, and announced if the player isn't there yet. If the
    /// player then arrives while running, _aiSucc turns that into a loss. The state changes first,
    /// so a second report of his stops at the check.
    /// </summary>
    public void Succ(bool isMe)
    {
        if (!isMe)
        {
            _aiSucc = true;
            if (!_meSucc) EventMgr.Instance.EvtAiSucc?.Invoke(true);
            return;
        }
        _meSucc = true;
        if (_gameState != GameState.Running) return;
        _gameState = GameState.Complete;
        if (_aiSucc) Lose(GameEnter.Instance.beaten);
        else
        {
            _isSucc = true;
            GameEnter.Instance.Celebrate();
            StartTask(DelayFinish());
        }
    }

    static IEnumerator DelayFinish()
    {
        yield return Wait.Seconds(2);
        GameEnter.Instance.Finish();
    }

    /// <param name="reason">What the player reads about it.</param>
    public void Failed(bool isMe, string reason = "")
    {
        if (!isMe)
        {
            _aiSucc = false;
            return;
        }
        _meSucc = false;
        if (_gameState != GameState.Running) return;
        _gameState = GameState.Complete;
        Lose(reason);
    }

    void Lose(string reason)
    {
        // Nobody runs on the spot.
        if (_smmMe != null) _smmMe.Player.PlayPlayerAni(PlayerAniTrigger.Idle1);
        EndSplashing();
        GameEnter.Instance.reason = reason;
        GameEnter.Instance.Lose();
    }

    static void EndSplashing()
    {
        if (AudiosMgr.Instance != null) AudiosMgr.Instance.StopAudio(AudioType.Water);
    }

    public void Restart()
    {
        _gameState = GameState.Default;
        // At once: until the end of the frame the old lanes would be taken for new ones.
        if (ObjScene != null) DestroyNow(ObjScene);
        // The order matters: ResetRace looks for lanes in the new copy, Begin sends the slider's
        // value to the lane found there, and ShowFirstGuide comes last because Begin hides all
        // guides.
        ObjScene = Copy(PrefabLevel, transform);
        EndSplashing();
        StopTasks();
        ResetRace();
        if (Slider(out Joystick slider)) slider.Begin();
        ShowFirstGuide();
    }

    /// <summary>
    /// Restart keeps these subscriptions, so whoever is destroyed with the old course has to remove
    /// its own.
    /// </summary>
    public void AddStartGame(Action action) => _evtStartGame += action;
    public void RemoveStartGame(Action action) => _evtStartGame -= action;

    public void SetFengSanGuide(bool show)
    {
        if (Slider(out Joystick slider)) slider.SetFengSanGuide(show);
    }

    public void SetShuiGuide(bool show)
    {
        if (Slider(out Joystick slider)) slider.SetShuiGuide(show);
    }

    public void SetForkGuide(bool show, int textId)
    {
        if (Slider(out Joystick slider)) slider.SetForkGuide(show, textId);
    }

    /// <summary>-1: as he is.</summary>
    public int GetSkin() => _skin < Skins.Length ? Skins[_skin] : -1;
    public int GetLevelId() => _levelId;
    public GameState GetGameState() => _gameState;
    public void SetGameState(GameState state) => _gameState = state;
    public bool GetIsSucc() => _isSucc;
}
