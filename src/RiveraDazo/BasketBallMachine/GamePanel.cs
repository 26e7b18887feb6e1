using System.Globalization;
using vusk.MiniGameBase;

namespace BasketBallMachine;

/// <summary>Points, target, time, and labels that float up with each basket.</summary>
public class GamePanel : MonoSingleton<GamePanel>
{
    const float BoardHeight = 0.3f;

    public Label txtNum, txtTargetNum, txtLevel, txtTime;
    public GameObject txtTip, txtTitle;

    /// <summary>What the title says: the target was reached, or the time is up.</summary>
    public GameObject wonSign, lostSign;

    /// <summary>That a throw fell short.</summary>
    public GameObject shortSign;
    public Image[] wonStars = [];

    /// <summary>The seconds that were left, that none are, and the words of <see cref="shortSign"/>.</summary>
    public Label txtLeft, txtTimeUp, txtHigher;
    public ScoreText scoreText;
    public Transform scoreRoot;
    [NotStored] public List<ScoreText> socrelist = new();

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    public override void Start()
    {
        txtLevel.text = Text(LevelController.Instance.CurrentLevelNum);
        txtTargetNum.text = Text(LevelController.Instance.levelTargetScore[LevelController.Instance.CurrentLevelNum - 1]);
        txtHigher.text = BasketBallMachine.Instance.higher;
        txtTimeUp.text = BasketBallMachine.Instance.timeUp;
        txtTip.transform.TweenScale(0.8f, 1.2f).Loop(-1, true);
        GameManager.Instance.startCallBack += () => txtTip.SetActive(false);
    }

    /// <summary>After a throw that fell short. The hand shows once more how far to swipe, unless a ball is in the player's own.</summary>
    public void AskHigher()
    {
        // The last throw may land when all is decided.
        if (GameManager.Instance.state == E_GameState.end) return;
        shortSign.SetActive(true);
        txtTip.SetActive(BallManager.Instance.nowBasketBall == null);
    }

    /// <summary>A star for winning, one for a clock that was not red yet, and one for plenty of time.</summary>
    public void ShowStars(float left)
    {
        txtLeft.text = BasketBallMachine.Instance.left.Replace("{0}", left.ToString("#0", CultureInfo.InvariantCulture));
        int count = left > TimeManager.Plenty ? 3 : left > TimeManager.Warning ? 2 : 1;
        for (int i = 0; i < wonStars.Length; i++) if (i >= count) wonStars[i].color = new Color(0, 0, 0, 0.35f);
    }

    public void UpdateSocre(int points)
    {
        GameManager.Instance.totalSocre += points;
        txtNum.text = Text(GameManager.Instance.totalSocre);
    }

    public void InstantiateText(int points)
    {
        // On the hoop's board, wherever that has moved to.
        scoreRoot.position = (Vector2)CameraManager.Instance.mainCam.WorldToScreenPoint(LKController.Instance.LkPos.position + Vector3.up * BoardHeight);
        ScoreText label = GetText();
        label.transform.SetParent(scoreRoot);
        label.transform.localScale = Vector3.zero;
        ((Rectangle)label.transform).anchoredPosition = Vector2.zero;
        label.DoMove(points);
    }

    public ScoreText GetText()
    {
        if (socrelist.Count == 0) return Copy(scoreText);
        ScoreText label = socrelist[0];
        socrelist.RemoveAt(0);
        label.gameObject.SetActive(true);
        return label;
    }
}
