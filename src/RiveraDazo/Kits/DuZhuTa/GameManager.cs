using RiveraDazo.Kits.Pursuit;
using Board = RiveraDazo.Kits.Pursuit;

namespace DuZhuTa;

/// <summary>Answers each move of the police, and shows how the level ends.</summary>
public class GameManager : TheifTurns<GameManager>
{
    /// <summary>Which of the two games runs: it tells the panel where its texts are.</summary>
    public static string gameResKey = "DuZhuTa";

    /// <summary>The word on the exits.</summary>
    public static string strEixt = "";
    public static bool isGameOver;

    /// <summary>Each may be missing.</summary>
    public Board.AIController grandma, box;

    /// <summary>The end of a lost level is being shown.</summary>
    [NotStored] public bool isFail;

    /// <summary>The box with the thief in it.</summary>
    public GameObject hideTheif;

    /// <summary>A police has gone.</summary>
    internal Action countMove;

    public Action failCallBack, successCallBack;

    /// <summary>Shows the win, once the cage is down.</summary>
    internal Action cheer;
    [NotStored] public Board.MovePoint nextPoint;

    protected override IEnumerable<Board.AIController> allGrandmas => grandma == null ? [] : [grandma];
    protected override IEnumerable<Board.AIController> allBoxs => box == null ? [] : [box];

    protected override void ShowHiding(Board.AIController box, bool hides)
    {
        hideTheif.SetActive(hides);
        box.gameObject.SetActive(!hides);
        theif.gameObject.SetActive(!hides);
    }

    public override void Update()
    {
        if (isGameOver || !isPlayerMove) return;
        countMove?.Invoke();
        if (!theif.NowPoint.IsTheifCanMove())
        {
            Win();
            return;
        }
        isPlayerMove = false;
        Outcome outcome = Run();
        nextPoint = theif.NowPoint;
        if (outcome == Outcome.Runs) GrandMaMove();
        else if (outcome == Outcome.Caught) Win();
        else Lose();
    }

    void Win()
    {
        isGameOver = true;
        // Told first: while the cage falls, nothing can take the win away.
        successCallBack?.Invoke();
        MusicManager.instance.PlayMusic(2);
        Log.Info("gameover");
        Catch(cheer);
    }

    void Lose()
    {
        isGameOver = true;
        foreach (PlayerController police in PoliceManager.Instance.polices.Cast<PlayerController>()) police.Gape();
        // Beginners get time to read why.
        if (LevelEnter.level > 5) FailVoid();
        else
        {
            GamePanel.ShowFail();
            Tweens.Later(1.5f, FailVoid).TiedTo(gameObject);
        }
    }

    void FailVoid()
    {
        Tweens.Later(1, FailMessage).TiedTo(gameObject);
        isFail = true;
        FlyOff().TiedTo(gameObject);
        MusicManager.instance.PlayMusic(3);
        Log.Info("失败");
    }

    void FailMessage()
    {
        isFail = false;
        failCallBack?.Invoke();
    }
}
