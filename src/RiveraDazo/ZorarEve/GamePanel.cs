/*
 * Asks every team how far it has moved, about ten times a second, and hands the figures to the
 * cake, from which GameManager reads who is ahead when time runs out. Update does this, and the
 * clock, only while the match runs with two teams or more. Kill lines pass through two lists,
 * standing and leaving, that share one column. At the end of time the cake grows, slides to the
 * middle and shows its shares.
 */
namespace ZorarEve;

/// <summary>The match on the screen: clock, cake of shares, who painted whom, and the alarm for the player's base.</summary>
public class GamePanel : YBasePanel
{
    const float ScoreEvery = 0.1f, LineHeight = 55, LineScale = 0.64f;
    const int MostLines = 6;

    /// <summary>Where the cake goes when time is up.</summary>
    static readonly Vector2 middle = new(0, -444.6667f);

    /// <summary>Seconds since the shares were counted.</summary>
    public float gameScoreUiUpdateInterTime;
    public GameScoreUI gameScoreUi;
    public Label RemainingTimeText;

    /// <summary>Oldest first.</summary>
    [NotStored] public List<KillNotification> killNotifications = new(), killNotificationsOnRecycling = new();
    public Transform killNotificationParent;
    public Image blackBG;
    public Label levelTitleText, levelNumberText;
    public GameObject towerBeAttack;
    public Label towerBeAttackText;
    public Image towerBeAttackImage;

    /// <summary>A red edge that flashes when the player is hurt.</summary>
    public Animator hurt;
    public HintWoundedPointUIController hintWoundedPointUiController;

    /// <summary>By colour less 1.</summary>
    [NotStored] public List<float> sourcesList = new();

    static GameManager manager => GameManager.Instance;

    public override void Start()
    {
        towerBeAttackText.text = ZorarEveEnter.TowerBeAttack;
        manager.OnGameOver += _ => towerBeAttack.SetActive(false);
        manager.onGameTimeOver += EndOfDisplayTime;
    }

    public override void Update()
    {
        if (manager.IsPauseGame() || TeamManager.Instance.teamNumber < 2) return;
        gameScoreUiUpdateInterTime += Clock.deltaTime;
        if (gameScoreUiUpdateInterTime > ScoreEvery)
        {
            gameScoreUiUpdateInterTime = 0;
            GetColorNumber();
        }
        // Fractions are cut off: 125.9 seconds left give 125, shown as 2:05.
        int seconds = (int)manager.levelTime;
        RemainingTimeText.text = string.Format("{0}:{1}", seconds / 60, (seconds % 60).ToString("D2"));
    }

    public void GetColorNumber()
    {
        sourcesList = [0, 0, 0, 0];
        foreach (TeamController team in TeamManager.Instance.teamControllers) sourcesList[team.teamColorIndex - 1] = team.GetAllCharacterMoveDis();
        // Before anybody moves, SetGameScore would divide zero by zero. With colours 1 and 2 in
        // play, each gets 0.33 / 0.66, half the cake.
        if (sourcesList.Sum() <= 0) sourcesList = [0.33f, 0.33f, 0.34f, 0.33f];
        gameScoreUi.SetGameScore(sourcesList, false);
    }

    public void ShowTowerBaAttack()
    {
        towerBeAttack.SetActive(true);
        // An alarm during an alarm starts afresh; otherwise old and new flashes would both drive
        // the same alpha.
        Tweens.Stop(towerBeAttackText);
        Tweens.Stop(towerBeAttackImage);
        towerBeAttackText.color = towerBeAttackImage.color = new Color(1, 1, 1, 0);
        towerBeAttackText.TweenAlpha(1, 0.5f).Ease(Ease.Linear).Loop(4, backAndForth: true);
        // Its 6 times 0.3 seconds end before the text's 4 times 0.5, so its end fades both and
        // then hides the whole alarm.
        towerBeAttackImage.TweenAlpha(1, 0.3f).Ease(Ease.Linear).Loop(6, backAndForth: true).OnEnd(() =>
        {
            towerBeAttackText.TweenAlpha(0, 0.2f);
            towerBeAttackImage.TweenAlpha(0, 0.2f).OnEnd(() => towerBeAttack.SetActive(false));
        });
    }

    public void ShowOneKillNotification(CharacterFireController killer, CharacterFireController dead)
    {
        // Tested before the new line is added: with 6 standing nobody has to go, with 7 the oldest
        // does.
        if (killNotifications.Count > MostLines) killNotifications[0].Recycle();
        var line = ObjectPoolManager.Instance.Spawn(ObjectPoolKey.KillNotification).GetComponent<KillNotification>();
        line.transform.SetParent(killNotificationParent, false);
        line.transform.localPosition = Vector3.zero;
        line.Init(killer, dead);
        // A line leaves in two steps: first it changes lists but still takes up room, then, once
        // hidden, the others close the gap.
        line.onRecycle += () =>
        {
            killNotifications.Remove(line);
            killNotificationsOnRecycling.Add(line);
        };
        line.onHide += () =>
        {
            killNotificationsOnRecycling.Remove(line);
            UpdateKillNotificationPos();
        };
        ((Rectangle)line.transform).anchoredPosition = PlaceOf(killNotificationsOnRecycling.Count + killNotifications.Count);
        line.transform.localScale = Vector3.one * LineScale;
        // Added only after its place is reckoned, so that the count is its index: 1 leaving and 2
        // standing put it at -165.
        killNotifications.Add(line);
        if (dead == manager.player) UIManager.Instance.diePanel.line.Name(killer, dead);
    }

    static Vector2 PlaceOf(int line) => new(0, -LineHeight * line);

    /// <summary>Those that leave keep their places until they are gone.</summary>
    public void UpdateKillNotificationPos()
    {
        // The leaving ones come first, as in the count that places a new line.
        foreach ((int i, KillNotification line) in killNotificationsOnRecycling.Concat(killNotifications).Index())
        {
            Tweens.Stop(line.transform);
            ((Rectangle)line.transform).TweenAnchoredPosition(PlaceOf(i), 0.2f);
        }
    }

    /// <summary>
    /// The slide takes 1 second, the pause 0.5 and the fade of the losers 1, which fits into the
    /// 3.5 seconds that GameManager waits before the result.
    /// </summary>
    public void EndOfDisplayTime()
    {
        blackBG.gameObject.SetActive(true);
        blackBG.color = Color.clear;
        blackBG.TweenAlpha(0.7f, 1);
        gameScoreUi.transform.TweenScale(gameScoreUi.transform.localScale * 2, 0.7f);
        ((Rectangle)gameScoreUi.transform).TweenAnchoredPosition(middle, 1).OnEnd(() =>
        {
            gameScoreUi.ShowRate();
            this.Delay(0.5f, gameScoreUi.SetRateFade);
        });
    }
}
