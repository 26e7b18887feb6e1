using System.Collections;
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.GameGUI;
using ZAZIzeves.Scripts.Items;
using ZAZIzeves.Scripts.LevelHandle;
using ZAZIzeves.Scripts.Popups;
using ZAZIzeves.Scripts.Scriptables;
using ZAZIzeves.Scripts.Targets;

namespace ZAZIzeves.Scripts;

/// <summary>Leads through a level, from its start to the result.</summary>
public partial class LevelManager : Component
{
    public static LevelManager Instance;

    /// <summary>Before the state's own action.</summary>
    public static event Action<GameState> OnGamestateChanged;

    /// <summary>All that a move set off has come to rest.</summary>
    public static event Action OnAfterMove;
    public static event Action OnLevelLoaded, OnStartMove;
    public static event Action<Item> OnItemTouched;
    public static event Action<Sprite, Vector2, Item, Action<bool>> OnDestroySprite;

    public static event WinLose WinLoseEvent;

    public delegate void WinLose(int score, int stars, int moveRest, bool fail);

    public EngineObject[] signalAsset = [];
    public int maxColors, levelNum = 1;
    public GameState gameState;

    /// <summary>What the last search found.</summary>
    public List<Item> matchedSquares = new();

    /// <summary>Bonuses that go off in this move.</summary>
    public List<Item> destroyingBonusesList = new();

    /// <summary>All groups of the board, as it is in this frame.</summary>
    public readonly List<Matches> matches = new();
    public float speed = 20;
    public BonusMatchesSettings bonusMatch;
    public int moveCounter;
    public Level level;

    /// <summary>Moves left, and the score.</summary>
    public GUICounter moves, score;
    public Transform targetHolder;
    public GameObject targetPrefab;
    public Field field;
    public Animator characterAnimator;

    /// <summary>(The name is fixed.)</summary>
    public GameObject skipWIn;
    public GameObject regenText, winTrail;
    public PopupManager popupManager;
    public DebugSettings DebugSettings;

    /// <summary>Hears the result; null when the game runs by itself.</summary>
    public Action<object[]> messager;
    public Action acionReset;
    public List<TargetObject> targetObjects = new();
    public Vector3 lastTouchPosition;
    public GameSettings gameSettings;
    public bool boostSetup;
    public RunningTask preWinAnimation;
    public int moveAfterCounter;
    public bool bonusAppearAnimate, levelLoaded;
    public int failAttempts;

    /// <summary>Until the level was decided.</summary>
    public int movesMade { get; private set; }

    /// <summary>New colours are on their way; a pause comes back to that.</summary>
    RunningTask regeneration;

    int stars => level.stars.GetEarnedStars(score.value);

    public override void Awake()
    {
        if (Instance == null) Instance = this;
        else if (Instance != this) Destroy(gameObject);
    }

    /// <summary>Windows of a tutorial wait for the end of a move, also when they are closed by then.</summary>
    public override void OnDestroy() => OnAfterMove = null;

    public override void Start()
    {
        if (!levelLoaded) Begin();
    }

    /// <summary>Builds the level. The client has a board as soon as it hears that play has begun.</summary>
    public void Begin()
    {
        ResourceAssets assets = ResourceAssets.Instance;
        (bonusMatch, gameSettings, DebugSettings) = (assets.bonusMatchesSettings, assets.gameSettings, assets.debugSettings);
        popupManager = FindObject<PopupManager>();
        if (GameManager.Instance.restartedLevel > 0)
        {
            levelNum = GameManager.Instance.restartedLevel;
            GameManager.Instance.restartedLevel = 0;
        }
        LoadLevel(levelNum, 0, 0);
    }

    /// <param name="actionMessage">Hears the result.</param>
    /// <param name="acionReset">Begins the level anew. (The name is fixed.)</param>
    public void SetMessageAction(Action<object[]> actionMessage, Action acionReset) => (messager, this.acionReset) = (actionMessage, acionReset);

    public void SetLevelNumber(int level) => levelNum = GameManager.Instance._mapProgressManager.CurrentLevel = level;

    /// <param name="num">From 1.</param>
    /// <param name="overrideColor">0 for the level's own.</param>
    /// <param name="overrideMoves">The same.</param>
    public void LoadLevel(int num, int overrideColor, int overrideMoves)
    {
        level = ResourceAssets.Instance.levels[num - 1];
        moves.SetValue(overrideMoves != 0 ? overrideMoves : level.moves);
        maxColors = overrideColor != 0 ? overrideColor : level.colors;
        field = FindObject<Field>();
        field.LoadLevel(level);
        OnLevelLoaded?.Invoke();
        levelLoaded = true;
    }

    public GameState GameState
    {
        get => gameState;
        set
        {
            gameState = value;
            OnGamestateChanged?.Invoke(value);
            // A listener may have gone on to another state.
            Enter(gameState);
        }
    }

    void Enter(GameState state)
    {
        switch (state)
        {
            case GameState.Prepare:
                popupManager.play2.Show(false, () =>
                {
                    // A pause makes it stay longer, and play may have begun.
                    if (gameState == GameState.Prepare) GameState = GameState.CameraAnimation;
                });
                break;
            case GameState.Playing:
                if (!boostSetup) StartTask(PlaceBoosts());
                break;
            case GameState.GameOver:
                Log.Info("Lost level " + levelNum + "  score" + score.value + " stars " + stars);
                if (messager is null) popupManager.lose.Show();
                break;
            case GameState.Win:
                Log.Info("Win level " + levelNum + " score" + score.value + " stars " + stars + " moves rest " + moves.value);
                GameManager.Instance._mapProgressManager.SaveLevelStarsCount(levelNum, stars, score.value);
                characterAnimator.SetTrigger("happy");
                StartTask(Celebrate());
                if (messager is null) popupManager.win.Show();
                else messager([true, GetResultFromStars(stars)]);
                break;
            case GameState.Prefailed:
                movesMade = level.moves - moves.value;
                WinLoseEvent?.Invoke(score.value, stars, moves.value, true);
                characterAnimator.SetTrigger("sad");
                foreach (TargetObject missed in targetObjects.Where(target => !target.done)) missed.transform.PunchScale(Vector3.one * 0.35f, 0.9f, 5);
                if (messager is null) popupManager.outOfMoves.Show();
                else messager([false, 0]);
                break;
            case GameState.PreWin:
                PimzoZazIzeveEnter.PimzoZazIzeveEnter.Instance.Celebrate();
                Preferences.SetInt("win", 1);
                Preferences.Save();
                GameManager.Instance.win = true;
                characterAnimator.SetTrigger("happy");
                DelayedCall(1, () => GameState = GameState.PreWinAnimation);
                break;
            case GameState.PreWinAnimation:
                // A pause comes back to this state while the fireworks burn.
                if (preWinAnimation is not null) break;
                movesMade = level.moves - moves.value;
                WinLoseEvent?.Invoke(score.value, stars, moves.value, false);
                preWinAnimation = StartTask(PreWin());
                break;
            case GameState.Regen: regeneration ??= StartTask(Regenerate()); break;
        }
    }

    public static int GetResultFromStars(int stars) => stars switch { 1 => 33, 2 => 66, 3 => 100, _ => 0 };

    /// <summary>Decides whether the level is won or lost. What is still under way may decide otherwise.</summary>
    public void CheckMovesAndTargets()
    {
        if (gameState != GameState.Playing || targetObjects.Count == 0) return;
        bool done = targetObjects.TrueForAll(target => target.IsDone());
        if (!done && Field.isCollecting) return;
        if (done) GameState = GameState.PreWin;
        else if (moves.value <= 0 && !isMoving)
        {
            bool another = failAttempts < gameSettings.failAttempts;
            if (another) failAttempts++;
            GameState = another ? GameState.Prefailed : GameState.GameOver;
        }
    }

    public void AddMatches()
    {
        // A block of any colour may stand in a group of each colour beside it.
        bool hasColor = matchedSquares.Exists(item => !item.anyColor);
        if (!matches.Exists(match => Array.Exists(match.items, item => item.anyColor != hasColor && matchedSquares.Contains(item)))) matches.Add(new Matches { items = matchedSquares.ToArray() });
    }

    public void CheckNoMatches()
    {
        if (matches.Count == 0 && gameState == GameState.Playing && !field.items.Any(item => item != null && item.bonus != null)) GameState = GameState.Regen;
    }

    public void UpdateTargets()
    {
        foreach (TargetObject target in targetObjects) target.UpdateTargetFromField();
    }

    public void FinishDestroy()
    {
        field.FallAndGenerateItems();
        destroyingBonusesList.Clear();
    }

    public void ShowScorePop(int score, Vector3 position)
    {
        GameObject pop = Pool.ObjectPooler.Instance.GetPooledObject("Score", this, false, false);
        if (pop == null) return;
        pop.GetComponent<ScoreAnimation>().textmesh.text = score.ToString();
        pop.transform.position = position;
        pop.SetActive(true);
        SoundBase.Instance.PlayLimitSound(SoundBase.Instance.itemExplosion);
    }

    public void DestroySpriteEvent(Sprite sprite, Vector2 pos, Item item, Action<bool> callback) => OnDestroySprite?.Invoke(sprite, pos, item, callback);

    public void DelayedCall(float sec, Action callback) => StartTask(Delayed(sec, callback));

    static IEnumerator Delayed(float sec, Action callback)
    {
        yield return Wait.Seconds(sec);
        callback?.Invoke();
    }

    public void OnHome() => messager?.Invoke([false, 0]);
    public void OnReset() => acionReset?.Invoke();
    public void SetGameover() => GameState = GameState.GameOver;
    public void SkipWin() { }

    public void RestartLevel()
    {
        if (!GameManager.Instance.CheckLife()) return;
        GameManager.Instance.restartedLevel = levelNum;
        Scenes.Load("game");
    }

    public override void Update()
    {
        if (!DebugSettings.enableShortcuts) return;
        if (Input.GetKeyDown(DebugSettings.Regen)) GameState = GameState.Regen;
        if (Input.GetKeyDown(DebugSettings.Win)) GameState = GameState.PreWin;
        if (Input.GetKeyDown(DebugSettings.Lose)) GameState = GameState.Prefailed;
        if (Input.GetKeyDown(DebugSettings.Restart)) RestartLevel();
    }
}
