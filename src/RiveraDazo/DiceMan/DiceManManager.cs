namespace DiceMan;

/// <summary>The match: its cameras and sounds, when it speeds up, and who has won.</summary>
[ClassOrder(-2)]
public class DiceManManager : MonoSingleton<DiceManManager>
{
    const float BannerAt = 48, SpeedUpAt = 50;
    const int WinSound = 4, LossSound = 5, VictoryEffect = 3;

    public GroundType groundType;
    public ABCharacterType AB_PlayerCharacterType, AB_AICharacterType;

    /// <summary>The lines, in the board's own z: won above the one, lost below the other.</summary>
    public float playerWinNumber, aiWinNumber;
    public Camera DiceManGameCamera, DiceManUICamera, DiceManWorldUICamera;
    public DiceManGameState diceManGameState;

    /// <summary>The player has thrown. Until then nobody moves.</summary>
    public bool playerIsStart;

    /// <summary>His finger is down.</summary>
    public bool isPlayerAiming;

    /// <summary>Seconds from throw to throw.</summary>
    public float playerShootDiceCD, enemyShootDiceCD;

    /// <summary>Metres a second.</summary>
    public float characterMoveSpeed = 14;

    /// <summary>Metres a second for each man that one side has more.</summary>
    public float boardMoveCoefficient = 0.2f;
    public SoundSource sfxSource;
    public List<SoundClip> sfxList = new();

    public event Action<DiceManGameState> DiceManGameOver;

    /// <summary>Kept; nothing raises it.</summary>
    public Action DiceManInit;
    public event Action SpeedUpEvent;

    /// <summary>Where the board began, and how near it came to the rival's line.</summary>
    float start, farthest;
    float _time;
    public bool isSpeedUp;

    static DiceManEnter entry => DiceManEnter.Instance;

    public override void Start()
    {
        Transform lamp = transform.Find("Directional Light (1)");
        if (lamp != null && lamp.GetComponent<Light>().Exists(out Light light)) (light.intensity, light.color) = (1.5f, Color.white);
        SwitchGroundType.Instance.groundObjList[(int)groundType].SetActive(true);
        SwitchPlayerAndAI.Instance.Show(entry.theme, AB_PlayerCharacterType, AB_AICharacterType);
        Board.Instance.Init();
        start = farthest = Board.Instance.transform.localPosition.z;
        sfxSource.volume = 1;
        Input.multiTouchEnabled = false;
        diceManGameState = DiceManGameState.Playing;
        DiceManWorldUICamera = transform.Find("WorldUICamera").GetComponent<Camera>();
        if (DeviceInfo.fieldOfView is { } angle) DiceManGameCamera.fieldOfView = DiceManWorldUICamera.fieldOfView = angle;
    }

    public override void Update()
    {
        if (diceManGameState != DiceManGameState.Playing) return;
        if (playerIsStart && !isSpeedUp) CountToSpeedUp();
        float board = Board.Instance.transform.localPosition.z;
        farthest = MathF.Max(farthest, board);
        if (board > playerWinNumber)
        {
            entry.Celebrate();
            End(DiceManGameState.Win, () =>
            {
                PoolManager.Instance.GetVFXAndPush(VictoryEffect, new Vector3(0, 10, 14));
                PlaySFX(WinSound);
            }, entry.Success);
        }
        else if (board < aiWinNumber)
        {
            // In percent of its way; whoever never pushed it forward is not told so.
            entry.reached = (int)(100 * (farthest - start) / (playerWinNumber - start));
            entry.goal = entry.reached > 0 ? 100 : 0;
            End(DiceManGameState.Fail, () => PlaySFX(LossSound), entry.Lose);
        }
    }

    void CountToSpeedUp()
    {
        _time += Clock.deltaTime;
        if (_time > BannerAt) GamingPanel.Instance.SpeedUp();
        if (_time <= SpeedUpAt) return;
        isSpeedUp = true;
        SpeedUpEvent?.Invoke();
        playerShootDiceCD /= 2;
        enemyShootDiceCD /= 2;
        characterMoveSpeed = 20;
        boardMoveCoefficient *= 2;
    }

    void End(DiceManGameState state, Action show, Action tell)
    {
        diceManGameState = state;
        CallDiceManGameOver(state);
        this.NewDelay(1, show);
        this.NewDelay(2, () => { if (!entry.isEnd) tell(); });
    }

    public void CallDiceManGameOver(DiceManGameState diceManGameState)
    {
        StopTasks();
        DiceManGameOver?.Invoke(diceManGameState);
    }

    public void PlaySFX(int _index) => sfxSource.PlayOnce(sfxList[_index]);

    public static void StopTweens() => Tweens.StopAll();
}
