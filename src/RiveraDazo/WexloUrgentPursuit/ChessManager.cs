/*
 * Runs the game in turns on top of TheifTurns. Start dresses the pieces for the level's style;
 * Update waits for isPlayerMove, then moves the thief, the grandmas and the lights, and clears the
 * flag. A thief who has no way, is caught or escapes leads to End, which sets isGameOver and
 * passes the result to GameManager. Lights share their points with the pieces: isEnpty opens a
 * point, and isAnyHide keeps it as it is while somebody stands there.
 */
using RiveraDazo.Kits.Pursuit;
using Board = RiveraDazo.Kits.Pursuit;

namespace WexloUrgentPursuit;

/// <summary>The board: after each move of the police come the thief, the grandmas and the lights.</summary>
public class ChessManager : TheifTurns<ChessManager>
{
    const float PieceScale = 0.9f;

    public List<Board.AIController> grandmas = new(), boxs = new();
    public List<ObstacleController> lightList = new();
    [NotStored] public Board.MovePoint nextTheifPoint;

    /// <summary>A box with the thief inside, and an empty one.</summary>
    [NotStored] public Sprite hideTheif, normalBox;
    [NotStored] public bool isGameOver;
    Tween quence;

    protected override IEnumerable<Board.AIController> allGrandmas => grandmas;
    protected override IEnumerable<Board.AIController> allBoxs => boxs;

    /// <summary>Lets a piece stand on its point, with its feet there.</summary>
    internal static void Place(BaseController piece)
    {
        var place = (Rectangle)piece.transform;
        // The pivot is set before the position, because the position places the pivot: a fifth of
        // the way up the picture lands on the point.
        place.pivot = new Vector2(0.5f, 0.2f);
        place.position = piece.NowPoint.transform.position;
        place.localScale = Vector3.one * PieceScale;
    }

    public override void Start()
    {
        int style = LevelController.Instance.style;
        SpriteManager looks = SpriteManager.Instance;
        Place(theif);
        PoliceManager.Instance.ChangeSprite(style);
        foreach (Board.AIController grandma in grandmas)
        {
            grandma.GetComponent<Image>().sprite = looks.grandmaSprites[style];
            Place(grandma);
        }
        (normalBox, hideTheif) = (looks.boxSprites[style], looks.hideBoxSprites[style]);
        foreach (Board.AIController box in boxs) box.GetComponent<Image>().sprite = normalBox;
        if (style == 1)
            foreach (ObstacleController light in lightList)
            {
                light.spriteList = looks.lightsSprites;
                light.InitSprite();
            }
        GameManager.Instance.failCallBack += ShowLoss;
    }

    /// <summary>
    /// quence holds whichever tween of the loss is running, so its end can't report the failure
    /// once this is disabled.
    /// </summary>
    public override void OnDisable() => quence?.Stop();

    public override void Update()
    {
        if (isGameOver || !isPlayerMove) return;
        // The question itself opens the ways out through OpenWaysOut; when none is left, the
        // police have won without another move.
        if (!theif.NowPoint.IsTheifCanMove())
        {
            End(true);
            return;
        }
        TehifMove();
        GrandMaMove();
        foreach (ObstacleController light in lightList) light.UpdateState();
        isPlayerMove = false;
        // With no police able to move, nobody would hand the turn back, so the thief goes again
        // after a second.
        if (!PoliceManager.Instance.CheckAllPoliceCanMove()) Tweens.Later(1, Delay).TiedTo(gameObject);
    }

    /// <summary>The thief goes again.</summary>
    public void Delay() => isPlayerMove = true;

    void End(bool isWon)
    {
        // Set before the callbacks run, so that Update starts no further turn.
        isGameOver = true;
        if (isWon) WexloUrgentPursuitEnter.Instance.Celebrate();
        GameManager.Instance.GameOver(isWon);
        if (isWon) Catch(GamePanel.Instance.ShowWin);
    }

    /// <summary>The thief's move. (The name is fixed.)</summary>
    public void TehifMove()
    {
        ((MovePoint)theif.NowPoint).GetTheifCanMovePoint();
        Outcome outcome = Run();
        nextTheifPoint = theif.NowPoint;
        if (outcome == Outcome.Runs) return;
        Log.Info(outcome == Outcome.Escaped ? "失败" : "gameover");
        // Whatever isn't Runs ends the game, and Caught alone counts as a win: Escaped gives
        // End(false).
        End(outcome == Outcome.Caught);
    }

    /// <summary>
    /// In guide 1 the first step is fixed, so that it fits the tips; HasMoved then raises index to
    /// 1 and later choices go to the base class.
    /// </summary>
    protected override Board.MovePoint Wander(List<Board.MovePoint> free) =>
        Guide.Instance != null && Guide.Instance.id == 1 && Guide.Instance.index == 0 ? Guide.Instance.canMovePoint[2] : base.Wander(free);

    protected override void HasMoved()
    {
        if (Guide.Instance != null) Guide.Instance.UpdateGuide();
    }

    protected override void ShowHiding(Board.AIController box, bool hides)
    {
        box.GetComponent<Image>().sprite = hides ? hideTheif : normalBox;
        theif.gameObject.SetActive(!hides);
    }

    IEnumerable<ObstacleController> LightsOf(BaseController piece) => lightList.Where(l => l.NowPoint == piece.NowPoint);

    /// <summary>Red, or just no longer: whoever stands there stays another turn.</summary>
    public override bool isInLight(BaseController piece) => LightsOf(piece).Any(l => l.state == ELight_State.Red || l.lastState == ELight_State.Red);

    public override void CheckInLight(BaseController piece) { foreach (ObstacleController light in LightsOf(piece)) light.isAnyHide = true; }
    /// <summary>
    /// This only lifts the mark; the point opens when OpenLights or ResetNowEnptyState next runs.
    /// </summary>
    public override void CheckLeaveLight(BaseController piece) { foreach (ObstacleController light in LightsOf(piece)) light.isAnyHide = false; }

    /// <summary>
    /// Colour is ignored here, so red points open too, until ReSetPoint gives them back the
    /// nowEnpty of their colour.
    /// </summary>
    void OpenLights() { foreach (ObstacleController light in lightList) if (!light.isAnyHide) light.NowPoint.isEnpty = true; }

    protected override bool IsFree(Board.MovePoint point) => base.IsFree(point) || lightList.Any(l => l.NowPoint == point && !l.isAnyHide);

    public override void OpenForTheif()
    {
        base.OpenForTheif();
        OpenLights();
    }

    public override void OpenWaysOut()
    {
        // Grandmas are marked first, or OpenLights would open the points they stand on.
        foreach (Board.AIController grandma in grandmas) CheckInLight(grandma);
        OpenLights();
        base.OpenWaysOut();
    }

    public override void ReSetPoint()
    {
        // The thief's light is marked before the reset, so a green light under him doesn't reopen
        // his point.
        CheckInLight(theif);
        foreach (ObstacleController light in lightList) light.ResetNowEnptyState();
        base.ReSetPoint();
    }

    void ShowLoss()
    {
        MusicManager.Instance.PlayMusic(3);
        GamePanel.Instance.ShowLoss();
        foreach (PlayerController police in PoliceManager.Instance.polices.Cast<PlayerController>()) police.ChangeImage(3);
        LevelEnter level = GameManager.Instance.levelEnter;
        quence = FlyOff(() =>
        {
            // Level 6 and later fail as soon as the thief has flown off; level 5 still shows the
            // tip and fails 1.5 seconds later.
            if (LevelController.Instance.CurrentLevelNum > 5)
            {
                level.OnFail();
                return;
            }
            // Beginners get time to read why.
            GamePanel.Instance.ShowFailTip();
            quence = theif.transform.TweenLocalPositionAxis(1, Sky, 1.5f).OnEnd(level.OnFail);
        });
    }
}
