/*
 * Prepares a match, runs the camera's opening flight and decides when the match is won or lost.
 * Start drops surplus teams, hands out colours and names, lets each team build itself and only
 * then listens to the bases. The flight goes from point to point through DoMoveCamera and ends in
 * BeginPlay, which hands control to the player. Later a falling base calls KnockOut, which shrinks
 * teamControllers until the player's team is out or one team is left.
 */
namespace ZorarEve;

/// <summary>Sets the teams up, shows their bases, and takes out those whose base falls.</summary>
public class TeamManager : GandryMonoSingleton<TeamManager>
{
    const float FlightTime = 3, Pause = 0.3f;

    /// <summary>
    /// Each team takes a whole list, so there must be no more teams than lists.
    /// </summary>
    static readonly string[] names =
    [
        "Flower, Nelson, Annalee, Columbine, Vincent, Marisol, Breanna, Derrick, Rodrick, Daviot, Rundger, Columbo, Dayami",
        "Lexus, Lex, Warner, Anemone, Julius, Merlin, Fabricia, Giovonni, Ceinwen, Danika, Sosie",
        "Leonie, Beth, Tierney, Gala, Gardenia, Suri, Deja, Nicolas, Dearborn, Zevulun, Nikanor, Renee, Uilleam",
        "Sarra, Hagar, Gwyneth, Agatha, Azel, Leona, Kaiser, Aubree, Astin, Danylynn, Lanaya, Baltazar, Hulda",
    ];

    /// <summary>In play. The first of the template always is.</summary>
    public List<TeamController> teamControllers = new();
    public bool hadInit;

    /// <summary>Raised once the teams stand.</summary>
    [NotStored] public Action OnInit;

    /// <summary>Nothing reads it.</summary>
    public Transform openAnimationStartPos;

    public int teamNumber => teamControllers.Count;

    static GameManager manager => GameManager.Instance;
    static CameraFollowDriver driver => manager.gameCamera.GetComponent<CameraFollowDriver>();

    public override void Start()
    {
        Transform view = manager.gameCamera.transform;
        manager.OnGameOver += _ => Tweens.Stop(view);
        var level = GandryToolKit.Instance.GetCurrentLevel<LevelEnter>();
        // Surplus teams are drawn from index 1 upwards, which keeps the first one.
        LevelConfig2Data row = level.levelConfig2Data;
        while (row.TeamNumber < teamControllers.Count) teamControllers.RemoveAt(Chance.Range(1, teamControllers.Count));

        // Colours run from 1 without gaps: three teams share out 1, 2 and 3 at random.
        List<int> colors = [.. Enumerable.Range(1, teamControllers.Count)];
        List<List<string>> lists = [.. names.Select(list => list.Split(", ").ToList())];
        foreach (TeamController team in teamControllers)
        {
            team.teamColorIndex = TakeOne(colors);
            team.InitTeam(TakeOne(lists), row.TeamCharacterNumber, row.TurretNumber);
        }
        foreach (TowerController tower in Towers())
        {
            tower.ChangeTeam(tower.GetComponentInParent<TeamController>().teamColorIndex);
            tower.OnBePreempted += KnockOut;
        }
        foreach (TeamController team in teamControllers) UIManager.Instance.gamePanel.gameScoreUi.AddOneTeam(team.teamColorIndex);
        // The first team's base is left out, and teams without a base add nothing to the goal.
        ZorarEveEnter.Instance.goal = Towers().Count(tower => tower != teamControllers[0].towerController);
        level.SetStarCace();
        OnInit?.Invoke();
        Log.Info("基地初始化完成");
        ShowOpenAnimation();
        hadInit = true;
    }

    /// <summary>
    /// Evaluated anew at each use, so it follows teamControllers as teams leave.
    /// </summary>
    IEnumerable<TowerController> Towers() => teamControllers.Select(team => team.towerController).Where(tower => tower != null);

    /// <summary>
    /// The list must not be empty.
    /// </summary>
    static T TakeOne<T>(List<T> from)
    {
        T taken = from[Chance.Range(0, from.Count)];
        from.Remove(taken);
        return taken;
    }

    /// <summary>Once the teams stand, or at once when they do.</summary>
    public void RegisterOnInit(Action action)
    {
        if (hadInit) action();
        else OnInit += action;
    }

    /// <summary>
    /// The base raises this before it changes owner, so color is still the loser's and
    /// willChangeToTeamTeamIndex still names the conqueror. Raising it later would break the count
    /// of bases the player took.
    /// </summary>
    void KnockOut(int color)
    {
        TeamController team = teamControllers.Find(one => one.teamColorIndex == color);
        UIManager.Instance.gamePanel.gameScoreUi.RemoveOneTeam(color);
        team.TeamBePreempted();
        teamControllers.Remove(team);
        if (team.playerTeam)
        {
            manager.PlayerTeamBePreempted = true;
            driver.followTarget = team.towerController.transform;
            this.Delay(2, () => manager.GameOver(false));
            return;
        }
        if (team.towerController.willChangeToTeamTeamIndex == manager.player.characterTeamIndex) ZorarEveEnter.Instance.reached++;
        // Paint that was on its way may still flood a base: what is lost stays lost.
        if (teamNumber > 1 || manager.PlayerTeamBePreempted) return;
        manager.Celebrate();
        this.Delay(1, () => manager.GameOver(true));
    }

    /// <summary>Over all bases, to the player's own one at last.</summary>
    public void ShowOpenAnimation()
    {
        // The driver stays off during the flight, so that it does not move the camera as well;
        // BeginPlay switches it on again.
        driver.enabled = false;
        driver.StayOver(GetComponent<Renderer>().bounds);
        var points = new List<Vector3>();
        foreach (TeamController team in teamControllers.Where(team => team.creatTowerPos != null))
            points.Insert(0, driver.GetFollowPos(team.creatCharacterPos[0].position + Vector3.down, 1.2f));
        // The camera starts on the first point, so the first leg has no length and takes 0
        // seconds.
        if (points.Count > 0) manager.gameCamera.transform.position = points[0];
        // Without points the division gives infinity, which does no harm: index 0 equals the count
        // and play begins at once.
        DoMoveCamera(points, driver, 0, FlightTime / points.Count);
    }

    /// <param name="index">Of the next point.</param>
    /// <param name="maxTime">Seconds from one to the next.</param>
    public void DoMoveCamera(List<Vector3> points, CameraFollowDriver follow, int index, float maxTime)
    {
        if (index == points.Count)
        {
            BeginPlay(follow);
            return;
        }
        this.Delay(Pause, () =>
        {
            // A game that ends during the pause breaks the chain here, and BeginPlay is not
            // reached.
            if (manager.IsGameOver()) return;
            Transform view = manager.gameCamera.transform;
            // Ten metres a second, but no longer than maxTime. With three points that is 1 second:
            // 5 metres take 0.5, 25 metres take 1 and go faster.
            float seconds = Math.Clamp(Vector3.Distance(view.position, points[index]) / 10, 0, maxTime);
            view.TweenPosition(points[index], seconds).Ease(Ease.Linear).OnEnd(() => DoMoveCamera(points, follow, index + 1, maxTime));
        }, false);
    }

    static void BeginPlay(CameraFollowDriver follow)
    {
        // Cleared before the event, so listeners already find the opening over.
        manager.OpeningAnimationPlaying = false;
        follow.enabled = true;
        manager.OnOpeningAnimationOver?.Invoke();
        UIManager.Instance.gamePanel.ShowPanel();
        UIManager.Instance.playerMoveControllerPanel.ShowPanel();
    }
}
