/*
 * Holds the score and state of a match and ends it. Start fills the three callbacks; the deciding
 * ones are reached through CheckScore after a basket and CompareScore when the time is up. Both
 * outcomes run through End, which shows the result, slides the title and only then reports to
 * LevelEnter.
 */
namespace BasketBallMachine;

/// <summary>The match: its points, its target and its end.</summary>
public class GameManager : SingletonMono<GameManager>
{
    const int WinSound = 5, LoseSound = 6;

    public int totalSocre, targetSocre;
    [NotStored] public E_GameState state;
    public LevelEnter levelEnter;
    public GameObject successEffect;
    public ParticleSystem enterEffect;
    public Action startCallBack, winCallBack, loseCallBack;

    public override void Start()
    {
        startCallBack += () => state = E_GameState.game;
        // A loss moves the title by UIY from where it stands, a win to UIY itself: from 100 with
        // UIY at -530, that is -430 or -530.
        loseCallBack += () => End(LoseSound, GamePanel.Instance.lostSign, title => title.anchoredPosition.y + CameraManager.UIY, DelayFail);
        winCallBack += () =>
        {
            BasketBallMachine.Instance.Celebrate();
            successEffect.SetActive(true);
            GamePanel.Instance.ShowStars(TimeManager.Instance.gameTime);
            End(WinSound, GamePanel.Instance.wonSign, _ => CameraManager.UIY, DelayWin);
        };
        // Levels count from 1, the array from 0.
        targetSocre = LevelController.Instance.levelTargetScore[LevelController.Instance.CurrentLevelNum - 1];
        Input.multiTouchEnabled = false;
    }

    void End(int sound, GameObject sign, Func<Rectangle, float> height, Action report)
    {
        // Set at once, as TimeManager and TriggerController check it: later ticks and baskets are
        // then passed over.
        state = E_GameState.end;
        (BasketBallMachine.Instance.reached, BasketBallMachine.Instance.goal) = (totalSocre, targetSocre);
        AudioManager.Instance.PlayOneceMusic(sound);
        GamePanel.Instance.shortSign.SetActive(false);
        GamePanel.Instance.txtTip.SetActive(false);
        sign.SetActive(true);
        // Until now: on long screens it waits within the picture.
        GamePanel.Instance.txtTitle.SetActive(true);
        var title = (Rectangle)GamePanel.Instance.txtTitle.transform;
        Tweens.To(() => title.anchoredPosition.y, y => title.anchoredPosition = new Vector2(title.anchoredPosition.x, y), height(title), 1)
            .Delay(1).TiedTo(gameObject).OnEnd(() => Tweens.Later(0.5f, report).TiedTo(gameObject));
    }

    /// <summary>
    /// Reaching the target exactly is enough, and wins without waiting for the clock.
    /// </summary>
    public void CheckScore() { if (totalSocre >= targetSocre) winCallBack(); }

    /// <summary>The time is up.</summary>
    public void CompareScore() => (totalSocre < targetSocre ? loseCallBack : winCallBack)();

    public void DelayWin() => levelEnter.OnWin();
    public void DelayFail() => levelEnter.OnFail();
}
