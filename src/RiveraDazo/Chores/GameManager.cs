/*
 * Turns presses and lifts of the finger into work for the loaded Level, and relays between that
 * level, the views and ChoresEnter. OnInit loads a level asynchronously, and Update ignores input
 * until OnLoadLevelEnd has set _levelComp. The first accepted press takes _state from Idle to
 * Playing. Each accepted press starts a timed cleaning loop and, if the level has a move interval,
 * a second loop that moves the tool. A finished Level calls PlayWinEffect, which sets End and
 * reports the win after a delay. OnReset replaces a level that was begun and goes back to Idle.
 */
using System.Collections;

namespace Chores;

/// <summary>Leads the tool after the finger, and knows how far the level is.</summary>
public class GameManager : BaseEntity
{
    const float RayLength = 999, WinSeconds = 2;
    const int GuidedLevels = 3;

    public static GameManager Instance;

    public Camera gameCamera, uiCamera;
    GameObject levelGo, uiGo;
    Level _levelComp;
    LevelView levelView;
    Stars stars;
    GameEndView feast;
    GameState _state;
    bool isInDrag;
    public SoundSource winAudio, failAudio, bgmAudio;
    RunningTask cleaning, following;
    LevelStaticItem _levelStaticItem;
    CleanEffectComponent _cleanEffectComponent;

    /// <summary>Not between a win and its report.</summary>
    [NotStored] public bool canReset = true;

    /// <summary>Of the time that a pause has stopped.</summary>
    float timeScale;

    public GameState State { get => _state; set => _state = value; }
    public bool IsInDrag => isInDrag;

    /// <summary>Something is there to be washed, and may get dirty again.</summary>
    public bool IsWashing => _state == GameState.Playing && !_levelComp.IsWaiting;
    public CleanEffectComponent CleanEffect => _cleanEffectComponent;

    public override void Awake()
    {
        Persist(gameObject);
        Instance = this;
        _state = GameState.Idle;
        uiGo = transform.Find("UI").gameObject;
        levelView = GetComponentInChildren<LevelView>();
        stars = GetComponentInChildren<Stars>();
        feast = GetComponentInChildren<GameEndView>(true);
        _cleanEffectComponent = GetComponentInChildren<CleanEffectComponent>();
        canReset = true;
        if (winAudio != null) winAudio.volume = ChoresEnter.effectVolume;
        if (failAudio != null) failAudio.volume = ChoresEnter.effectVolume;
        if (bgmAudio != null) bgmAudio.volume = ChoresEnter.bgmVolume;
    }

    public void OnInit()
    {
        uiCamera.gameObject.SetActive(false);
        LoadLevel();
    }

    public void LoadLevel()
    {
        _levelStaticItem = StaticPool.Get<LevelStatic>().GetByKey(ChoresEnter.Instance.Level);
        if (_levelStaticItem is null) ChoresEnter.Instance.Refuse();
        else ResMgr.Instance.LoadAsync<GameObject>("riveradazo/chores/prefab/levelcomponents/" + _levelStaticItem.Level.ToLowerInvariant() + ".prefab", OnLoadLevelEnd);
    }

    public void OnLoadLevelEnd(object asset)
    {
        // Copying the prefab runs Level.Awake, which hands over the gameCamera that Touched casts
        // its rays from.
        levelGo = Copy((GameObject)asset, transform.Find("LevelParent"));
        _levelComp = levelGo.GetComponent<Level>();
        uiCamera.gameObject.SetActive(true);
        ChoresEnter.Instance.AllResourceLoadComplete();
        SetGuide();
    }

    public override void Update()
    {
        if (_levelComp == null) return;
        // A press that begins over the interface is left to it, while a lift counts wherever it
        // happens.
        if (Input.GetMouseButtonDown(0) && !(EventSystem.current != null && EventSystem.current.IsPointerOver())) Press();
        if (Input.GetMouseButtonUp(0)) Lift();
        if (isInDrag && _levelComp.ToolMoveInterval <= 0) MoveTool();
    }

    void Press()
    {
        if (_state == GameState.Idle) StartGame();
        isInDrag = true;
        // Ends loops left from an earlier press, so that two cleaning loops never run side by
        // side.
        StopDragTasks();
        cleaning = StartTask(Clean());
        if (_levelComp.ToolMoveInterval > 0) following = StartTask(Follow());
    }

    void Lift()
    {
        if (_state == GameState.Playing)
        {
            isInDrag = false;
            _levelComp.OnMouseUp();
        }
        StopDragTasks();
    }

    void StopDragTasks()
    {
        StopTask(cleaning);
        StopTask(following);
        cleaning = following = null;
    }

    IEnumerator Clean()
    {
        while (isInDrag)
        {
            // The wait comes before the pass: with an interval of 0.5 the passes fall at 0.5, 1.0
            // and so on after the press, and a shorter tap gets none from this loop.
            yield return Wait.Seconds(_levelComp.CleanInterval);
            _levelComp.OnCleanToolRayCast(LayerDefine.dirt);
        }
    }

    IEnumerator Follow()
    {
        while (isInDrag)
        {
            // Moves before it waits, unlike Clean, so the tool jumps to the finger at once.
            MoveTool();
            yield return Wait.Seconds(_levelComp.ToolMoveInterval);
        }
    }

    bool Touched(int layers, out RayHit hit) => Physics.Raycast(gameCamera.ScreenPointToRay(Input.mousePosition), out hit, RayLength, layers);

    void MoveTool()
    {
        // Where the ray meets neither dirt nor floor, the tool stays where it was.
        if (Touched(LayerDefine.surfaces, out RayHit hit)) _levelComp.OnMouseMove(hit);
    }

    /// <summary>Cleans right under the finger.</summary>
    public void CheckMouseOnLayer(int mask)
    {
        if (Touched(mask, out RayHit hit)) _levelComp.OnClean(hit);
    }

    public void StartGame()
    {
        if (_state == GameState.End) return;
        // Set before the broadcast, so that listeners to Start already see Playing.
        _state = GameState.Playing;
        EventManager.Instance.Broadcast(EventDefine.Start);
        DestroyGuide();
    }

    public void OnStepComplete() => levelView.SetNextBtnActive(true);
    public void StartNextStep() => _levelComp.StartNextStep();
    /// <summary>
    /// Takes percent, as Level computes it, whereas PlayProgress takes a share up to 1.
    /// </summary>
    public void UpdateProgress(float progress) => levelView.UpdateProgress(progress);

    /// <param name="target">The share of the bar that it grows to.</param>
    /// <param name="seconds">How long that takes.</param>
    public void PlayProgress(float target, float seconds) => levelView.PlayProgress(target, seconds);

    public float GetCurProgress() => _levelComp == null ? 0 : _levelComp.RealProgress;
    /// <summary>
    /// Counts the present step as done: the first of four steps gives (0 + 1) / 4 = 0.25.
    /// </summary>
    public float GetStepProgress() => (_levelComp.CurStepIndex + 1f) / _levelComp.StepCount;
    public Vector3 GetCleanToolPosition() => _levelComp.GetCleanToolPosition();
    public GameObject ToolInHand => _levelComp.cleanToolObject;

    /// <summary>Something got dirty there by the player's own fault.</summary>
    public void Blunder(Vector3 place) =>
        stars.Lose(uiCamera.ScreenToWorldPoint(gameCamera.WorldToScreenPoint(place) with { z = stars.transform.position.z - uiCamera.transform.position.z }));
    public void OnPlayCleanDirty() => _levelComp.OnPlayDirty();
    public void PlayCleanEffect() => _levelComp.PlayCleanEffect();

    void SetGuide()
    {
        // Levels up to 3 show the guide, and from 4 on it is hidden.
        if (ChoresEnter.Instance.Level > GuidedLevels) DestroyGuide();
        else ShowGuide();
    }

    void SetGuide(bool isShown) { if (uiGo != null) uiGo.transform.Find("guide").gameObject.SetActive(isShown); }

    public void ShowGuide() => SetGuide(true);
    /// <summary>
    /// Only deactivates the guide, so ShowGuide can bring it back after a reset.
    /// </summary>
    public void DestroyGuide() => SetGuide(false);

    public void OnReset()
    {
        // Refused while a win waits for its report, since OnWinEffectEnd would otherwise report it
        // in the midst of a new round.
        if (!canReset) return;
        SetGuide();
        isInDrag = false;
        StopDragTasks();
        UpdateProgress(0);
        levelView.SetNextBtnActive(false);
        stars.Refill();
        feast.OnAnimationComplete();
        // An Idle level was not touched yet, so it is kept instead of being loaded again.
        if (_state == GameState.Idle) return;
        DestroyNow(levelGo);
        OnInit();
        _state = GameState.Idle;
        winAudio.Stop();
        failAudio.Stop();
    }

    public void OnPause()
    {
        // A second pause in a row must not overwrite the saved scale with 0, or OnResume would
        // have nothing to restore.
        if (Clock.timeScale <= 0) return;
        timeScale = Clock.timeScale;
        Clock.timeScale = 0;
    }

    public void OnResume() { if (timeScale > 0) Clock.timeScale = timeScale; }

    public void PlayWinEffect()
    {
        _state = GameState.End;
        // Bars OnReset for the WinSeconds until OnWinEffectEnd or Fail(false) allows it again.
        canReset = false;
        ChoresEnter.Instance.Celebrate();
        winAudio.Play();
        EventManager.Instance.Broadcast(EventDefine.Win);
        CallLater(nameof(OnWinEffectEnd), WinSeconds);
    }

    public void OnWinEffectEnd()
    {
        canReset = true;
        ChoresEnter.Instance.Success();
    }

    public void Success(bool callEnter) { }

    /// <summary>
    /// With callEnter it plays the sound and tells ChoresEnter, leaving _state alone; without, it
    /// ends the level here and broadcasts Defeat.
    /// </summary>
    public void Fail(bool callEnter)
    {
        if (callEnter)
        {
            failAudio.Play();
            ChoresEnter.Instance.Fail();
            return;
        }
        // A win that was not reported yet is none any more.
        CancelCalls(nameof(OnWinEffectEnd));
        canReset = true;
        _state = GameState.End;
        EventManager.Instance.Broadcast(EventDefine.Defeat);
    }

    public void Close()
    {
        StopDragTasks();
        if (!_destroyed) DestroyNow(gameObject);
    }
}
