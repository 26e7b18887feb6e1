/*
 * Runs the first level as a chain of steps, each ended by an event in the game and not by a timer.
 * StartTutorial is called back through TeamManager, fetches the rivals and the goal base, and
 * subscribes the handlers up front. From then on Walked, Fought, Dived and FoughtAgain close their
 * own sign and lead to the next, and Flooded ends the game. As they all listen from the start,
 * steps can end out of order, which Fought and Dived check for.
 */
namespace ZorarEve;

/// <summary>The first level: walk, paint a rival, dive below an obstacle, paint another one, flood a base.</summary>
public class TutorialManager : Component
{
    /// <summary>
    /// Handed to the entry as its goal: four steps are counted through CountStep, the fifth is the
    /// base.
    /// </summary>
    const int Steps = 5;

    const float TextScale = 0.08f, TextTime = 0.2f, Lowered = -0.034f;

    /// <summary>Signs of the five steps. The first and the third have an area that ends them.</summary>
    public GameObject DragToMove, PaintEnemyToKill, SwimUnderPipe, FillTheTurret, FillTheTower;

    /// <summary>The first fighters of the second and the third team.</summary>
    [NotStored] public CharacterFireController AI1, AI2;

    /// <summary>Comes down after the fourth step.</summary>
    public Transform bridge;

    /// <summary>The third team's base is the goal.</summary>
    [NotStored] public TowerController towerController;

    /// <summary>Paints the ground before the obstacle in the player's colour.</summary>
    public ParticlePainter waterPipe;

    static PlayerMoveControllerPanel controls => UIManager.Instance.playerMoveControllerPanel;

    public override void Start() => TeamManager.Instance.RegisterOnInit(StartTutorial);

    public void StartTutorial()
    {
        GameManager manager = GameManager.Instance;
        ZorarEveEnter.Instance.goal = Steps;
        // The puddle paints in the player's own channel; the tint below is for the eye. Both are
        // set before it is switched on.
        waterPipe.brush.splatChannel = manager.player.GetComponentInChildren<ParticlePainter>().brush.splatChannel;
        waterPipe.GetComponent<Renderer>().material.SetColor("_Color", manager.GetTeamColor(manager.player.characterTeamIndex));
        waterPipe.gameObject.SetActive(true);
        UIManager.Instance.gamePanel.gameScoreUi.gameObject.SetActive(false);
        controls.SetArrowMove(true);
        controls.swimBtn.gameObject.SetActive(false);

        List<TeamController> teams = TeamManager.Instance.teamControllers;
        AI1 = teams[1].GetComponentInChildren<CharacterFireController>();
        AI2 = teams[2].GetComponentInChildren<CharacterFireController>();
        towerController = teams[2].GetComponentInChildren<TowerController>();
        teams[2].GetComponentInChildren<TurretController>().ChangeColorNumber(-1000);
        // Neither rival acts on his own at first. Walked wakes the first one; nothing in this
        // class wakes the second.
        AI1.GetComponent<AIController>().enabled = AI2.GetComponent<AIController>().enabled = false;

        Write(DragToMove, ZorarEveEnter.DragToMoveString);
        Write(PaintEnemyToKill, ZorarEveEnter.PaintEnemyToKillString);
        Write(SwimUnderPipe, ZorarEveEnter.SwimUnderPipeString);
        Write(FillTheTurret, ZorarEveEnter.FillTheTurretString);
        Write(FillTheTower, ZorarEveEnter.FillTheTowerString);
        Show(DragToMove);

        AreaOf(DragToMove).MyOnTriggerEnter += IfPlayer(Walked);
        AI1.onDie += Fought;
        AreaOf(SwimUnderPipe).MyOnTriggerEnter += IfPlayer(Dived);
        AI2.onDie += FoughtAgain;
        towerController.OnBePreempted += _ => Flooded();
    }

    /// <summary>
    /// The search includes inactive children, since texts are written before their signs are shown.
    /// </summary>
    static TextMesh TextOf(GameObject sign) => sign.GetComponentInChildren<TextMesh>(true);
    static OnCollisionEnterEvent AreaOf(GameObject sign) => sign.GetComponentInChildren<OnCollisionEnterEvent>(true);
    static void Write(GameObject sign, string text) => TextOf(sign).text = text;

    /// <summary>
    /// Looks upwards from the collider for its fighter, so a collider on any part of the player
    /// counts, while rivals and things without a fighter are ignored.
    /// </summary>
    static Action<Collider> IfPlayer(Action done) => other =>
    {
        if (other.GetComponentInParent<CharacterFireController>() == GameManager.Instance.player) done();
    };

    static void Show(GameObject sign)
    {
        sign.SetActive(true);
        TextOf(sign).transform.TweenScale(TextScale, TextTime).From(Vector3.zero);
    }

    /// <summary>
    /// The sign stays active while its text shrinks, so what must stop at once is switched off
    /// separately, as EndWalk and Dived do with the areas.
    /// </summary>
    static void Hide(GameObject sign) => TextOf(sign).transform.TweenScale(0, TextTime).OnEnd(() => sign.SetActive(false));

    void Walked()
    {
        EndWalk();
        controls.SetArrowMove(false);
        Show(PaintEnemyToKill);
        var hunter = AI1.GetComponent<AIController>();
        hunter.enabled = true;
        hunter.ChangeState(AIState.FindPlayer);
    }

    /// <summary>For the card at the end; the base counts by itself.</summary>
    static void CountStep() => ZorarEveEnter.Instance.reached++;

    /// <summary>
    /// Shared by Walked and Fought. With the area off at once, walking into the ring later can no
    /// longer count the step or show the second sign.
    /// </summary>
    void EndWalk()
    {
        CountStep();
        AreaOf(DragToMove).gameObject.SetActive(false);
        Hide(DragToMove);
    }

    void Fought()
    {
        // He may be painted from afar, before anybody has walked into the ring.
        if (DragToMove.activeSelf) EndWalk();
        CountStep();
        controls.SetArrowDive(true);
        controls.SetArrowMove(true);
        Hide(PaintEnemyToKill);
        controls.swimBtn.gameObject.SetActive(true);
        Show(SwimUnderPipe);
        Transform arrow = SwimUnderPipe.GetComponentInChildren<SpriteRenderer>(true).transform.parent;
        arrow.TweenLocalPositionAxis(2, arrow.localPosition.z + 0.6f, 1).Ease(Ease.Linear).Loop(-1, backAndForth: true);
    }

    void Dived()
    {
        CountStep();
        AreaOf(SwimUnderPipe).gameObject.SetActive(false);
        Hide(SwimUnderPipe);
        controls.SetArrowMove(false);
        controls.SetArrowDive(false);
        // If the second rival is dead already, FoughtAgain has run, and this would bring back the
        // sign of a finished step.
        if (!AI2.isDie) Show(FillTheTurret);
    }

    void FoughtAgain()
    {
        CountStep();
        TextMesh text = TextOf(FillTheTurret);
        // Only the text shrinks at once. The rest of the sign stays for the second that the bridge
        // takes, and the last sign waits for it too.
        text.transform.TweenScale(0, TextTime).OnEnd(() => text.gameObject.SetActive(false));
        bridge.TweenLocalPositionAxis(1, Lowered, 1).OnEnd(() =>
        {
            FillTheTurret.SetActive(false);
            Show(FillTheTower);
        });
    }

    void Flooded()
    {
        FillTheTower.SetActive(false);
        GameManager.Instance.Celebrate();
        // Leaves two seconds for the celebration before the result is declared.
        this.Delay(2, () => GameManager.Instance.GameOver(true));
    }
}
