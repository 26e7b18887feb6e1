using vusk;

namespace ZorarEve;

/// <summary>The referee: clock, pauses, colours of the teams and the end.</summary>
public class GameManager : GandryMonoSingleton<GameManager>
{
    /// <summary>From the end of time to the result, while everybody sees the shares.</summary>
    const float CountingTime = 3.5f;

    /// <summary>Carries the <see cref="CameraFollowDriver"/>.</summary>
    public Camera gameCamera;
    public Camera uiCamera;
    public CharacterFireController player;

    /// <summary>Clothes of the colours 2, 3 and 1.</summary>
    public Material closeRedMaterial, closeBlueMaterial, closeYellowMaterial;

    /// <summary>Bodies and paint of the colours 2, 3 and 1.</summary>
    public Material bodyColorRedMaterial, bodyColorBlueMaterial, bodyColorYellowMaterial;

    /// <summary>Seconds that are left.</summary>
    public float levelTime;

    bool hasPace;
    [NotStored] public Action onGameTimeOver;
    public bool IsTutorialLevel;
    public bool OpeningAnimationPlaying;

    /// <summary>The player's base has fallen.</summary>
    public bool PlayerTeamBePreempted;
    [NotStored] public Action OnOpeningAnimationOver;

    /// <summary>Hears whether the player won.</summary>
    [NotStored] public Action<bool> OnGameOver;

    /// <summary>The last base has fallen to the player: the feast begins, and the result comes a little later.</summary>
    [NotStored] public Action onVictory;

    bool isVictory;

    public override void Awake()
    {
        base.Awake();
        OpeningAnimationPlaying = true;
    }

    /// <summary>
    /// Everybody walks in physics steps, and the camera with them: any pace but the frames' own stutters. The number nearest to a
    /// sixtieth is a hair too long for that. It begins halfway between two steps, or rounding would say in which frame each one falls.
    /// </summary>
    void KeepPace()
    {
        if (!hasPace && !OpeningAnimationPlaying && Clock.time - Clock.fixedTime is > 0.005f and < 0.012f) (Clock.fixedDeltaTime, hasPace) = (MathF.BitDecrement(1 / 60f), true);
    }

    public override void Update()
    {
        KeepPace();
        if (levelTime <= 0 || IsPauseGame()) return;
        levelTime -= Clock.deltaTime;
        if (levelTime > 0) return;
        levelTime = 0;
        onGameTimeOver?.Invoke();
        bool isWon = IsPlayerAhead();
        ZorarEveEnter.Instance.Celebrate(isWon);
        this.Delay(CountingTime, () => GameOver(isWon));
    }

    /// <summary>While nobody has walked, all have an equal share, and that wins nothing.</summary>
    bool IsPlayerAhead() =>
        UIManager.Instance.gamePanel.gameScoreUi.GetMaxScoreTeam() == player.characterTeamIndex && player.teamController.GetAllCharacterMoveDis() > 0;

    public void GameOver(bool success)
    {
        if (IsGameOver()) return;
        if (success) ZorarEveEnter.Instance.Success();
        else ZorarEveEnter.Instance.Lose();
    }

    /// <summary>The player has won beyond doubt.</summary>
    internal void Celebrate()
    {
        isVictory = true;
        ZorarEveEnter.Instance.Celebrate();
        player.teamController.Celebrate();
        onVictory?.Invoke();
    }

    public bool IsGameOver() => ZorarEveEnter.Instance.State() == GAME_STATE.FINISH;

    /// <summary>Whatever moves or fights stands still then.</summary>
    public bool IsPauseGame() => IsGameOver() || levelTime <= 0 || OpeningAnimationPlaying || PlayerTeamBePreempted || isVictory;

    public bool GameTineOver() => IsGameOver() || levelTime <= 0;

    public Color GetTeamColor(int index)
    {
        switch (index)
        {
            case 1: return new Color(0, 0.78f, 0);
            case 2: return new Color(0.887f, 0, 0.85f);
            case 3: return new Color(0.2f, 0.7f, 1);
            case 4: return new Color(0, 0, 1);
            default:
                Log.Info("错误的颜色索引 : " + index);
                return Color.black;
        }
    }

    /// <summary>Null for a team that wears what the template has.</summary>
    internal Material ClothesOf(int index) => index switch { 1 => closeYellowMaterial, 2 => closeRedMaterial, 3 => closeBlueMaterial, _ => null };

    /// <summary>Null for a team that looks as the template does.</summary>
    internal Material BodyOf(int index) => index switch { 1 => bodyColorYellowMaterial, 2 => bodyColorRedMaterial, 3 => bodyColorBlueMaterial, _ => null };
}
