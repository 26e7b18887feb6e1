/*
 * Builds one team from the spots set in the scene and answers for it until the game ends.
 * TeamManager first sets teamColorIndex, then calls InitTeam, which copies fighters, turrets and
 * base under this object and files the first two by their spots. When the base falls,
 * TeamBePreempted empties what the team still holds and sets bePreempted, which silences Celebrate
 * and makes the score 0.
 */
namespace ZorarEve;

/// <summary>A team: where its members, turrets and base stand, and whether it is still in play.</summary>
public class TeamController : Component
{
    const string PlayerPlace = "tag3", PlayerName = "Player";

    /// <summary>
    /// InitTeam needs at least as many character spots as characters it is asked for; turrets
    /// merely stop at the end of their list.
    /// </summary>
    public List<Transform> creatCharacterPos = new(), creatTurretPos = new();

    /// <summary>Without one the team has no base, and cannot go out.</summary>
    public Transform creatTowerPos;

    /// <summary>By the places where they began.</summary>
    [NotStored] public Dictionary<Transform, CharacterFireController> characters = new();
    [NotStored] public Dictionary<Transform, TurretController> turrets = new();
    [NotStored] public TowerController towerController;

    /// <summary>1 to 4.</summary>
    public int teamColorIndex;
    public bool playerTeam;

    /// <summary>It has lost its base.</summary>
    public bool bePreempted;

    static GameManager manager => GameManager.Instance;

    static GameObject Template(string name) => ZorarEveEnter.allPrefabs.GetPrefab(name);

    /// <summary>
    /// The copy becomes a child of the team, and TeamManager relies on this when it looks up a
    /// base's team among its parents.
    /// </summary>
    GameObject Place(string template, Transform spot) => Copy(Template(template), spot.position, spot.rotation, transform);

    /// <param name="names">For bots; those that are given out leave the list.</param>
    public void InitTeam(List<string> names, int characterNumber, int turretNumber)
    {
        for (int i = 0; i < characterNumber; i++) AddCharacter(creatCharacterPos[i], names);
        for (int i = 0; i < turretNumber && i < creatTurretPos.Count; i++) AddTurret(creatTurretPos[i]);
        // The base comes after the characters because AddTower reads playerTeam, which
        // AddCharacter sets on meeting the player's spot.
        if (creatTowerPos != null) AddTower();
    }

    void AddCharacter(Transform spot, List<string> names)
    {
        var one = Place("Character", spot).GetComponent<CharacterFireController>();
        characters[spot] = one;
        LevelConfigData row = GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().levelConfigData;
        if (spot.tag == PlayerPlace)
        {
            playerTeam = true;
            one.gameObject.AddComponent<PlayerController>();
            one.lookForEnemySpeed = 1000;
            one.Init(teamColorIndex, row.PlayerHP, PlayerName, this);
            manager.gameCamera.GetComponent<CameraFollowDriver>().followTarget = one.transform;
            manager.player = one;
            return;
        }
        one.gameObject.AddComponent<NavigationAgent>();
        // Bots turn to enemies faster with each level: level 16 gives 1 + 16 * 0.0625 = 2. The
        // tutorial has a fixed 4.
        one.lookForEnemySpeed = manager.IsTutorialLevel ? 4 : 1 + ZorarEveEnter.Instance.levelId * 0.0625f;
        one.gameObject.AddComponent<AIController>();
        // Needs a name left for each bot. A drawn name leaves the list, so no two bots of a team
        // share an entry.
        string name = names[Chance.Range(0, names.Count)];
        names.Remove(name);
        one.Init(teamColorIndex, row.NPCHP, name, this);
    }

    void AddTurret(Transform spot)
    {
        var turret = Place("Turret", spot).GetComponent<TurretController>();
        (turret.ATK, turret.lookEnemySpeed) = (25, 20);
        (turret.attackInterTime, turret.attackRadius) = manager.IsTutorialLevel ? (0.45f, 6.5f) : (1, 3);
        turrets[spot] = turret;
        // Fills the gauge to its maximum; the turret's own Start only adds 0, so the fill is kept.
        turret.SetTeamAndFillColor(teamColorIndex);
    }

    void AddTower()
    {
        towerController = Place("Tower", creatTowerPos).GetComponent<TowerController>();
        towerController.ChangeTeam(teamColorIndex);
        GamePanel panel = UIManager.Instance.gamePanel;
        if (playerTeam) towerController.OnBeAttack += panel.ShowTowerBaAttack;
        if (!manager.IsTutorialLevel) panel.hintWoundedPointUiController.AddOneHint(towerController);
    }

    /// <summary>Kept: who dives just now survives.</summary>
    public void KillAllCharacter()
    {
        foreach (CharacterFireController one in characters.Values) one.ReduceHp(new OneAttack { ATK = 9999999 });
    }

    public void TeamBePreempted()
    {
        KillAllCharacter();
        bePreempted = true;
        // Turrets that a rival has taken keep their paint. For the others, adding the negative of
        // the gauge brings it to exactly 0, which lowers the head and stops the shots.
        foreach (TurretController turret in turrets.Values)
            if (turret.teamIndex == teamColorIndex) turret.ChangeColorNumber(-turret.colorNumber);
        PaintTarget.ChangeAllPaintTargetColorToGray(teamColorIndex);
    }

    public void Celebrate()
    {
        if (bePreempted) return;
        foreach (CharacterFireController one in characters.Values)
        {
            if (one.swimming) one.ExitSwimState();
            var figure = one.GetComponentInChildren<Animator>(true);
            // The upper bound is left out, so this plays Celebrate1 or Celebrate2.
            figure.CrossFadeInSeconds("Celebrate" + Chance.Range(1, 3), 0.1f, 0);
            one.weapon.gameObject.SetActive(false);
            one.characterFace.ChangeFace(CharacterFace.Normal);
        }
    }

    /// <summary>The team's score: metres walked. The player's count for more.</summary>
    public float GetAllCharacterMoveDis() => bePreempted ? 0 : characters.Values.Sum(one => one.hadMoveDistance * (one == manager.player ? 1.3f : 1));
}
