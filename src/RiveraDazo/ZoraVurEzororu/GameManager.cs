namespace ZoraVurEzororu;

/// <summary>The referee: what is going on, the money, the wall's strength, and the pace of time.</summary>
public class GameManager : GandryMonoSingleton<GameManager>
{
    /// <summary>Sees the field.</summary>
    public Camera mainCamera;

    /// <summary>Sees the screens.</summary>
    public Camera uiCamera;

    /// <summary>Of a barracks, by which merging ends.</summary>
    public int barracksMaxLevel = 5;
    [NotStored] public GameState gameState;
    [NotStored] public float playerMaxHp;

    /// <summary>Hears of every new sum, also of one that is the same: screens refresh by it.</summary>
    [NotStored] public Action<int> OnMoneyNumberChange;

    /// <summary>Hears whether the level was won.</summary>
    [NotStored] public Action<bool> OnGameOver;
    [NotStored] public Action OnEnterBattaleState, OnEnterBuyState;

    /// <summary>The pace of all clocks of the battle.</summary>
    public float YTimeScale = 1;

    /// <summary>Of the present map.</summary>
    [NotStored] public Lock upLock, downLock;

    /// <summary>The levels that bring a profession.</summary>
    public int professionIntroduce1Level = 3, professionIntroduce2Level = 4, professionIntroduce3Level = 5, professionIntroduce4Level = 6, professionIntroduce5Level = 7;
    public Material TransparentMaterial, normalMaterial;

    int money;
    float playerHp;

    static ZoraVurEzororuEnter entry => ZoraVurEzororuEnter.Instance;

    public bool isUnlockUp => upLock.isUnlock;
    public bool isUnlockDown => downLock.isUnlock;

    public int moneyNumber
    {
        get => money;
        set
        {
            money = Math.Max(0, value);
            OnMoneyNumberChange?.Invoke(money);
        }
    }

    public float PlayerHp
    {
        get => playerHp;
        set
        {
            playerHp = value;
            UIManager.Instance.TryGetPanel(out GamePanel panel, true);
            panel.UpdatePlayerHPUI(value, playerMaxHp);
        }
    }

    public override void Start()
    {
        ChangeState(GameState.Buy);
        playerMaxHp = CSVManager.Instance.levelConfig.WallHp;
        PlayerHp = playerMaxHp;
    }

    public void SetLock()
    {
        Map map = GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().map;
        (upLock, downLock) = (map.upLock, map.downLock);
    }

    public void ChangeState(GameState state)
    {
        gameState = state;
        UIManager screens = UIManager.Instance;
        switch (state)
        {
            case GameState.Buy:
                OnEnterBuyState?.Invoke();
                screens.TryGetPanel(out BattlePanel battle, true);
                if (battle.isShowing) screens.HidePanel<BattlePanel>(false, null);
                screens.TryGetPanel(out GamePanel top, true);
                top.UpdateWaveNumber(EnemyManager.Instance.currentWave, EnemyManager.Instance.waves.Count);
                break;
            case GameState.Battle:
                OnEnterBattaleState?.Invoke();
                EnemyManager.Instance.CreatWave();
                break;
            case GameState.Battleing:
                screens.ShowPanel<BattlePanel>(null);
                break;
            case GameState.WaveComplete:
                screens.HidePanel<BattlePanel>(false, null);
                break;
        }
    }

    public void GameOver(bool success)
    {
        if (IsGameOver()) return;
        if (success) entry.Success();
        else entry.Lose();
    }

    public bool IsGameOver() => GandryCopy.isGameOver;

    public void SetTimeScale(float scale) => Clock.timeScale = scale;
}
