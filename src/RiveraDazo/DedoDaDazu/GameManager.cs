using vusk;
using vusk.MiniGameBase;

namespace DedoDaDazu;

/// <summary>The referee, with what all parts of the level ask for.</summary>
public class GameManager : GandryMonoSingleton<GameManager>
{
    /// <summary>Sees the board and the duel.</summary>
    public Camera mainCamera;
    public Camera uiCamera;

    /// <summary>As which the hero begins.</summary>
    [NotStored] public PropName playerName;

    /// <summary>The hero on the board.</summary>
    [NotStored] public Character player;

    /// <summary>For the parts of the hero, while he is drawn along and otherwise.</summary>
    public Material outlineMaterial, notOutlineMaterial;

    /// <summary>Hears whether the run was won.</summary>
    [NotStored] public Action<bool> OnGameOver;
    [NotStored] public GenerateDrawBoxManager generateDrawBoxManager;
    [NotStored] public GameData gameData;

    static DedoDaDazuEnter entry => DedoDaDazuEnter.Instance;

    public override void Awake()
    {
        base.Awake();
        gameData = entry.hadGetSeverData ? entry.originData : new GameData();
        if (!entry.hadGetSeverData) entry.OnGetData += TakeData;
    }

    public override void Start() => ShowHintProgress();

    public override void OnDestroy()
    {
        entry.OnGetData -= TakeData;
        base.OnDestroy();
    }

    void TakeData(GameData arrived)
    {
        gameData = arrived;
        ShowHintProgress();
    }

    void ShowHintProgress() => UIManager.Instance.UpgradeReadyingProgress(UIManager.HintShare(gameData.downBtnTime[entry.levelId - 1]));

    public void GameOver(bool success)
    {
        if (IsGameOver()) return;
        // From here on the client offers another try.
        UIManager.Instance.restartBtn.gameObject.SetActive(false);
        if (success) entry.Success();
        else entry.Lose();
        PlaySound(success ? "Victory" : "Fail");
    }

    public bool IsGameOver() => entry.State() == GAME_STATE.FINISH;

    public static void PlaySound(string name) => MusicController.Instance.PlayFX(name, Vector3.zero, (Action<float>)null);
}
