namespace BuildingBlocks;

/// <summary>The buttons, the level's name, the clock of the round, and the pictures at its end.</summary>
// The label's own component follows with the name in the player's language.
[ClassOrder(-1)]
public class GamePanel : SingletonMono<GamePanel>
{
    internal const int ClickSound = 4;

    public Button btnStart, btnTip;
    public GameObject Success, Fail;
    public Label txtLevel, time;
    public Image clock;

    /// <summary>Runs once a round.</summary>
    [NotStored] public Action shakeCallBack;

    public override void Start()
    {
        btnStart.onClick.AddListener(() =>
        {
            time.gameObject.SetActive(true);
            clock.gameObject.SetActive(true);
            TimeManager.Instance.isStart = true;
            btnStart.gameObject.SetActive(false);
            GameManager.Instance.startCallBack();
            AudioManager.Instance.PlayOneceMusic(ClickSound);
        });
        btnTip.onClick.AddListener(() =>
        {
            TipPanel.Instance.gameObject.SetActive(true);
            AudioManager.Instance.PlayOneceMusic(ClickSound);
        });
        shakeCallBack = () => clock.transform.ShakePosition(new Vector3(2, 2, 2), 3, 50, 90, fades: false);
        txtLevel.text = LevelController.Instance.CurrentLevelNum.ToString();
    }

    public void ClockShake()
    {
        shakeCallBack?.Invoke();
        shakeCallBack = null;
    }
}
