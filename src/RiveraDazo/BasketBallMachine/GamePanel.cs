using System.Globalization;
using vusk.MiniGameBase;

namespace BasketBallMachine;

/// <summary>Points, target, time, and labels that float up with each basket.</summary>
public class GamePanel : MonoSingleton<GamePanel>
{
    public Label txtNum, txtTargetNum, txtLevel, txtTime;
    public GameObject txtTip, txtTitle;

    /// <summary>What the title says: the target was reached, or the time is up.</summary>
    public GameObject wonSign, lostSign;
    public ScoreText scoreText;
    public Transform scoreRoot;
    [NotStored] public List<ScoreText> socrelist = new();

    static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);

    public override void Start()
    {
        txtLevel.text = Text(LevelController.Instance.CurrentLevelNum);
        txtTargetNum.text = Text(LevelController.Instance.levelTargetScore[LevelController.Instance.CurrentLevelNum - 1]);
        txtTip.transform.TweenScale(0.8f, 1.2f).Loop(-1, true);
        GameManager.Instance.startCallBack += () => txtTip.SetActive(false);
    }

    public void UpdateSocre(int points)
    {
        GameManager.Instance.totalSocre += points;
        txtNum.text = Text(GameManager.Instance.totalSocre);
    }

    public void InstantiateText(int points)
    {
        // At the hoop, wherever that has moved to.
        scoreRoot.position = (Vector2)CameraManager.Instance.mainCam.WorldToScreenPoint(LKController.Instance.LkPos.position);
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
