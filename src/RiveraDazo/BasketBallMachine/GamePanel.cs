using System.Globalization;
using vusk.MiniGameBase;

namespace BasketBallMachine;

/// <summary>Points, target, time, and labels that float up with each basket.</summary>
public class GamePanel : MonoSingleton<GamePanel>
{
    const float BoardHeight = 0.3f;
    static readonly int[] starSeconds = { 0, 6, 12 };

    public Label txtNum, txtTargetNum, txtLevel, txtTime;
    public GameObject txtTip, txtTitle;

    /// <summary>What the title says: the target was reached, or the time is up.</summary>
    public GameObject wonSign, lostSign;

    /// <summary>That a throw fell short.</summary>
    public GameObject shortSign;
    public Image[] wonStars = [];

    /// <summary>The seconds that were left, that none are, and the words of <see cref="shortSign"/>.</summary>
    public Label txtLeft, txtTimeUp, txtHigher;

    /// <summary>What the number on top counts.</summary>
    public Label txtPoints;
    public ScoreText scoreText;
    public Transform scoreRoot;
    [NotStored] public List<ScoreText> socrelist = new();

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    public override void Start()
    {
        txtLevel.text = Text(LevelController.Instance.CurrentLevelNum);
        txtTargetNum.text = Text(LevelController.Instance.levelTargetScore[LevelController.Instance.CurrentLevelNum - 1]);
        txtHigher.text = BasketBallMachine.Instance.higher;
        txtPoints.text = BasketBallMachine.Instance.points;
        txtTimeUp.text = BasketBallMachine.Instance.timeUp;
        txtTip.transform.TweenScale(0.8f, 1.2f).Loop(-1, true);
        GameManager.Instance.startCallBack += () => txtTip.SetActive(false);
    }

    /// <summary>After a throw that is too short. The hand shows once more how far to swipe, unless the hoop moves: what it shows has to go in.</summary>
    public void AskHigher()
    {
        // The last ball may still be in the hand when all is decided.
        if (GameManager.Instance.state == E_GameState.end) return;
        shortSign.SetActive(true);
        txtTip.SetActive(LKController.Instance.lkMove.animName.Length == 0);
    }

    /// <summary>A star for winning, one for a clock that was not red yet, and one for plenty of time. A missed one says how much it asks for.</summary>
    public void ShowStars(float left)
    {
        int seconds = (int)MathF.Round(left, MidpointRounding.AwayFromZero);
        txtLeft.text = BasketBallMachine.Instance.left.Replace("{0}", Text(seconds));
        for (int i = 0; i < wonStars.Length; i++)
        {
            if (seconds >= starSeconds[i]) continue;
            wonStars[i].color = new Color(0, 0, 0, 0.35f);
            wonStars[i].GetComponentInChildren<Label>(true).text = BasketBallMachine.Instance.needed.Replace("{0}", Text(starSeconds[i]));
        }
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
