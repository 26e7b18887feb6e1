using System.Collections;
using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>A level: hands out its balls one by one. It is won once every cup is broken, and lost some time after the last ball.</summary>
public class RezurErVorqLevel : VorqLevel
{
    const float NextBall = 1, WinDelay = 2;

    [NotStored] public RezurErPlayer player;
    public GameObject ballPrefab;

    /// <summary>The ball that waits to be dropped.</summary>
    [NotStored] public RezurErBall curBall;

    /// <summary>In the order of play.</summary>
    [NotStored] public List<RezurErBall> listBall = new();
    [NotStored] public int ballIndex;
    public int ballNum = 1;

    /// <summary>Where balls wait.</summary>
    public Transform spawnBall;
    [NotStored] public List<RezurErCup> listCup = new();

    /// <summary>Seconds from the last drop to the loss: a cup may still fall.</summary>
    public float CheckFailDelayTime = 6.5f;
    [NotStored] public bool gameWin;

    /// <summary>Comes to life when the last cup breaks.</summary>
    public GameObject feast;

    public IEnumerator InitLevel()
    {
        listCup = [.. GetComponentsInChildren<RezurErCup>(true)];
        player = GetComponentInChildren<RezurErPlayer>(true);
        listBall.Clear();
        for (int i = 1; i <= ballNum; i++)
        {
            RezurErBall ball = Copy(ballPrefab, spawnBall).GetComponent<RezurErBall>();
            ball.gameObject.SetActive(false);
            ball.ChangeBallColor(i);
            listBall.Add(ball);
        }
        SetCurBall();
        RezurErUIBall panel = Managers.ui.RezurErUIBall;
        panel.Show();
        panel.InitBallNum(listBall);
        panel.InitLevelText(levelIndex);
        StartGame();
        yield return null;
    }

    public void StartGame() => Managers.input.enabled = true;

    public void SetCurBall()
    {
        curBall = listBall[ballIndex];
        curBall.gameObject.SetActive(true);
        curBall.SetTouching(false);
    }

    /// <summary>The current ball was dropped.</summary>
    public void SwitchNextBall()
    {
        if (ballIndex < listBall.Count)
        {
            listBall[ballIndex].beUsed = true;
            Managers.ui.RezurErUIBall.RefreshBallNum();
        }
        Managers.input.enabled = false;
        StartTask(HandOut());
        CheckGameResult();
    }

    IEnumerator HandOut()
    {
        yield return Wait.Seconds(NextBall);
        ballIndex++;
        if (ballIndex < listBall.Count) SetCurBall();
        else curBall = null;
        Managers.input.enabled = true;
    }

    public void CheckGameResult()
    {
        bool allCupBreak = listCup.TrueForAll(cup => cup.isBreak);
        if (allCupBreak) GameWin();
        if (listBall.TrueForAll(ball => ball.beUsed)) StartTask(CheckFail(allCupBreak));
    }

    IEnumerator CheckFail(bool allCupBreak)
    {
        yield return Wait.Seconds(CheckFailDelayTime);
        if (!allCupBreak && !gameWin) GameFail();
    }

    public void GameWin()
    {
        if (!gameWin && feast != null) feast.SetActive(true);
        gameWin = true;
        // Whoever holds the next ball can't let go of it any more.
        if (curBall != null && !curBall.beUsed)
        {
            curBall.indicator.SetActive(false);
            curBall.sprite.color = curBall.ballColor;
        }
        VorqGame.Instance.onCelebrate?.Invoke();
        Managers.input.enabled = false;
        StartTask(TellWin());
    }

    static IEnumerator TellWin()
    {
        yield return Wait.Seconds(WinDelay);
        Managers.progress.FireWinRun();
    }

    public void GameFail()
    {
        Managers.input.enabled = false;
        Managers.progress.FireFailRun();
    }

    // Kept for the tools that call them.
    public void ToData() { }
    public void FromData() { }
    public void FromDataRuntime() { }
}
