/*
 * Shows score, clock, banners and the pointing finger, and also takes the match through half-time
 * and its end. Init clears the display for a new match; UpdateInternal then refreshes it from the
 * GameData it is lent, leaving out UpdateClock in the tutorial, where this class therefore calls
 * neither half-time nor the end. StopForHalfTime pauses the match and starts two waits of a second
 * each, the second of which raises event0. The next UpdateClock sees that flag and lets
 * BeginSecondHalf resume play.
 */
using System.Collections;
using vusk;

namespace RiveraDazo.TableFootball;

/// <summary>Score, clock and banners.</summary>
public class GameUI : Component
{
    /// <summary>Any order of them can be said.</summary>
    const string NameLetters = "aalio";

    public RectMoveComponets scorePanel;
    public Label timerLabel, ourScoreLabel, oppScoreLabel;
    [Stored] GameObject countDownPanel;
    [Stored] Label countDownLabel;
    public GameObject centerPanel;

    /// <summary>The tip hangs in an object of its own.</summary>
    public Label centerLabel, centerTipLabel;

    /// <summary>Says the banner in the client's language, the seconds that are left, and how much of the match is over.</summary>
    [Stored] Label caption, clock;
    [Stored] Image timeBar;

    /// <summary>What wins, while all wait for the kick-off; and the last seconds in which a figure may hold the ball.</summary>
    [Stored] Label aim, hold;

    /// <summary>The opponent's badge.</summary>
    public Image rightImg;
    public Sprite[] rightImgSprites = [];
    [Stored] GameObject finger;
    [Stored] Label oppNameLabel;

    /// <summary>Half-time runs.</summary>
    RunningTask handle;

    /// <summary>The second half may begin.</summary>
    bool event0;

    public GameObject CountDownPanel => countDownPanel;
    public Label CountDownLabel => countDownLabel;
    public GameObject Finger => finger;
    public string OppName { get => oppNameLabel.text; set => oppNameLabel.text = value; }

    /// <summary>
    /// Letters are drawn one by one and not put back, so the name uses all five, and only the first
    /// drawn is raised. Drawing l, i, a, o, a gives "Liaoa".
    /// </summary>
    public override void Awake()
    {
        var letters = new List<char>(NameLetters);
        string name = "";
        while (letters.Count > 0)
        {
            int next = Chance.Range(0, letters.Count);
            name += name == "" ? char.ToUpperInvariant(letters[next]) : letters[next];
            letters.RemoveAt(next);
        }
        OppName = name;
    }

    public void Init(ref GameData gameData)
    {
        scorePanel.Init();
        SetTimerLabel(0);
        timeBar.fillAmount = 0;
        clock.text = "";
        aim.text = TableFootballEnter.Instance.aim;
        SetScore(0, 0);
        timerLabel.gameObject.SetActive(false);
        centerPanel.SetActive(false);
        // A flag left over from the last match would start a second half in this one.
        event0 = false;
        // Or it would whistle into the new match.
        handle?.Stop();
        handle = null;
    }

    /// <summary>Seconds and hundredths.</summary>
    public void SetTimerLabel(float time)
    {
        // At 75.25 seconds a is 75 and b is 25, which reads "75:25". The digits are split so that
        // 5 reads "05".
        int a = (int)MathF.Floor(time), b = (int)MathF.Floor((time - a) * 100);
        timerLabel.text = string.Format("{0}{1}:{2}{3}", a / 10, a % 10, b / 10, b % 10);
    }

    public void SetScore(int our, int opp)
    {
        ourScoreLabel.text = our.ToString();
        oppScoreLabel.text = opp.ToString();
    }

    /// <summary>From three on the seconds are counted beside whoever holds the ball.</summary>
    public void ShowHold(float left, TFPlayer holder, Camera camera)
    {
        var place = (Rectangle)hold.transform.parent;
        bool isShown = left <= 3;
        place.gameObject.SetActive(isShown);
        if (!isShown) return;
        place.anchoredPosition = ((Rectangle)place.parent).SeenAt(holder.transform.position, camera) + new Vector2(-110, 60);
        hold.text = MathF.Ceiling(left).ToString();
    }

    /// <summary>The finger takes a head and pulls it to a side, again and again.</summary>
    public void ShowPull(Vector3 head, Vector3 side, float time, Camera camera)
    {
        // The share of the current 0.6 seconds sets the way: at 0.75 seconds it is 0.25, so the
        // finger points 2.5 units from the head.
        const float length = 10, seconds = 0.6f;
        ((Rectangle)finger.transform.GetChild(0)).anchoredPosition = ((Rectangle)finger.transform).SeenAt(head + side * (length * (time / seconds % 1)), camera) + new Vector2(36, -67);
    }

    /// <summary>
    /// The index must lie within rightImgSprites, or the array access throws.
    /// </summary>
    public void SetRightImg(int index) => rightImg.sprite = rightImgSprites[index];

    public IEnumerator Delay(float time, Action callback)
    {
        yield return Wait.Seconds(time);
        callback();
    }

    public void UpdateInternal(ref GameData gameData)
    {
        if (!gameData.isTutorial) UpdateClock(ref gameData);
        SetScore(gameData.ourScore, gameData.oppScore);
        if (gameData.state == GAME_STATE.PLAYING) scorePanel.UpdateInternal();
    }

    void UpdateClock(ref GameData gameData)
    {
        float whole = gameData.globalConfig.MaxGameTime;
        if (gameData.gameTime != 0)
        {
            timerLabel.gameObject.SetActive(true);
            SetTimerLabel(MathF.Min(whole, gameData.gameTime));
            timeBar.fillAmount = gameData.gameTime / whole;
            // Rounded up and held at 0 or above: in a match of 60 seconds with the clock at 12.5,
            // the 47.5 left become 48 and read "0:48".
            int left = (int)MathF.Ceiling(MathF.Max(0, whole - gameData.gameTime));
            clock.text = string.Format("{0}:{1:00}", left / 60, left % 60);
        }
        if (gameData.IsTimePoint(whole / 2) && !gameData.pause) StopForHalfTime(ref gameData, whole / 2);
        if (event0) BeginSecondHalf(ref gameData);
        // The banner that EndMatch opens keeps it from running again on the next call; an open
        // half-time banner holds it back too.
        if (gameData.gameTime >= whole && !centerPanel.activeSelf) EndMatch(ref gameData);
    }

    void StopForHalfTime(ref GameData gameData, float half)
    {
        ShowBanner("上半场结束", TableFootballEnter.Instance.halfTime, null);
        gameData.audioFactory.Play((int)GameAudio.End);
        gameData.pause = true;
        // The clock may have overshot the half. Once previousTime equals it as well, IsTimePoint
        // no longer matches, since it asks for a strictly earlier time.
        gameData.gameTime = half;
        SetTimerLabel(half);
        // A lambda cannot capture the ref parameter gameData, so the waits only change labels and
        // raise event0. The inner wait replaces handle, so that Init can stop whichever of the two
        // is running.
        handle = StartTask(Delay(1, () =>
        {
            centerLabel.text = "下半场开始";
            caption.text = TableFootballEnter.Instance.secondHalf;
            handle = StartTask(Delay(1, () => event0 = true));
        }));
    }

    void BeginSecondHalf(ref GameData gameData)
    {
        gameData.pause = false;
        centerPanel.SetActive(false);
        gameData.football.LineLength = 0;
        gameData.football.GameReset(ref gameData, false);
        gameData.audioFactory.Play((int)GameAudio.GO);
        // Left raised, it would reset the ball and whistle again on the next UpdateClock.
        event0 = false;
    }

    void EndMatch(ref GameData gameData)
    {
        TableFootballEnter entry = TableFootballEnter.Instance;
        int lead = gameData.ourScore - gameData.oppScore;
        ShowBanner("比赛结束", lead > 0 ? entry.victory : lead < 0 ? entry.defeat : entry.draw, lead > 0 ? "你赢得了比赛！" : "你输掉了比赛！");
        gameData.audioFactory.Play((int)GameAudio.End);
        gameData.end = true;
    }

    void ShowBanner(string text, string said, string tip)
    {
        centerPanel.SetActive(true);
        centerLabel.text = text;
        caption.text = said;
        centerTipLabel.transform.parent.gameObject.SetActive(tip is not null);
        if (tip is not null) centerTipLabel.text = tip;
    }
}
