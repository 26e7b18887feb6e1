namespace BrickTower;

/// <summary>
/// What a rival dares. He gathers where the fewest archers of others reach him, so nobody strolls to his death before a player who only
/// waits; and who makes his ring grow leaves the others less and less ground, until it reaches their homes. Once a rival's own tower is the
/// taller one, he comes: for the bricks round a weak tower, and for a load that is carried within his ring.
/// </summary>
public class Caution : Component
{
    /// <summary>Metres beyond a ring that are still too near.</summary>
    const float Shy = 0.7f;

    /// <summary>Seconds after which he looks again whether his way is still safe, and in which he lets go of one whom he has robbed.</summary>
    const float Every = 0.5f, Content = 8;

    /// <summary>Bricks for which he runs after somebody.</summary>
    const int Booty = 5;

    EnemyManager self;
    Tower home;
    float next, calm;

    public override void Start()
    {
        self = GetComponent<EnemyManager>();
        home = self.thisEnemyTower.GetComponent<Tower>();
        self.Choose = Safest;
        Action gather = self.GOTO_TargetBrick;
        self.GOTO_TargetBrick = () =>
        {
            if (Hunts) self.Run(TempGameManager.Instance.player.transform.position);
            else gather();
        };
    }

    public override void Update()
    {
        if (Clock.time < next || self.currState != EnemyState.ToPickUpBrick || self.targetBrickPos == Vector3.zero) return;
        next = Clock.time + Every;
        // A ring has grown over his way.
        if (Danger(self.targetBrickPos) > Danger(transform.position)) self.targetBrickPos = Vector3.zero;
    }

    public override void OnCollisionEnter(Collision touch)
    {
        if (TAGTool.HitOtherCharacter(touch.transform)) calm = Clock.time + Content;
    }

    /// <summary>His archers see a player with a load, whom no taller tower guards.</summary>
    bool Hunts
    {
        get
        {
            PlayerManager player = TempGameManager.Instance.player;
            Vector3 prey = player.transform.position;
            return Clock.time > calm && player.CurrBrickNum >= Booty && !player.playerDead && Reaches(home, prey, 0) && Danger(prey) == 0;
        }
    }

    List<Transform> Safest(List<Transform> bricks)
    {
        var safest = new List<Transform>();
        int least = int.MaxValue;
        foreach (Transform brick in bricks)
        {
            int danger = Danger(brick.position);
            if (danger > least) continue;
            if (danger < least) safest.Clear();
            least = danger;
            safest.Add(brick);
        }
        return safest;
    }

    /// <summary>How strong the others' towers are that reach his way to a place, together.</summary>
    int Danger(Vector3 place)
    {
        Vector3 here = transform.position, way = place - here;
        int danger = 0;
        foreach (Tower tower in TempGameManager.Instance.towers)
        {
            // Where his own archers are more, he dares.
            if (tower.tag == self.enemyTag || tower.towerLevel == 0 || (tower.towerLevel < home.towerLevel && Reaches(home, place, 0))) continue;
            // Where his way comes nearest to it. What he stands in already he has to leave.
            float share = way == Vector3.zero || Reaches(tower, here, Shy) ? 1 : Math.Clamp(Vector3.Dot(tower.transform.position - here, way) / way.sqrMagnitude, 0, 1);
            if (Reaches(tower, here + way * share, Shy)) danger += tower.towerLevel;
        }
        return danger;
    }

    static bool Reaches(Tower tower, Vector3 place, float beyond) => ((tower.transform.position - place) with { y = 0 }).magnitude < tower.ArM.checkRadius + beyond;
}
