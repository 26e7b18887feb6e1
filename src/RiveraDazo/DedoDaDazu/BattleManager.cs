/*
 * Stages the duel that ends a level. Start picks the melee or ranged places of the map by the
 * level's IsMelee and calls CreatEnemy, so the level tables must have been read before.
 * DrawManager hands the hero to MoveToBattle once he has run his stroke; he runs the path,
 * battleing turns on, Battle has both swing, and Decide compares their ATK a second later. The
 * steps from Decide on are timed through After, which drops them if battleing is off, and
 * CreatEnemy turns it off.
 */
using vusk.MiniGameBase;

namespace DedoDaDazu;

/// <summary>Leads the hero to the giant. Both swing, and the larger number stands.</summary>
public class BattleManager : GandryMonoSingleton<BattleManager>
{
    /// <summary>Metres a second.</summary>
    const float RunSpeed = 7;

    [NotStored] public List<Transform> playerMovePath = new();
    [NotStored] public PropName enemyName;
    [NotStored] public Transform enemyPos;
    [NotStored] public Character currentEnemy;
    [NotStored] public bool isMelee;

    /// <summary>The duel is on. (The name is fixed.)</summary>
    [NotStored] public bool battleing;

    public override void Start()
    {
        LevelConfigCSVType level = CSVManager.Instance.levelConfigs;
        (isMelee, enemyName) = (level.IsMelee, level.EnemyName);
        MapController map = GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().mapController;
        (enemyPos, playerMovePath) = isMelee ? (map.MeleeEnemyPos, map.MeleePlayerPos) : (map.RangedEnemyPos, map.RangedPlayerPos);
        CreatEnemy();
    }

    static MapView view => GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().mapController.GetComponent<MapView>();

    /// <summary>(The name is fixed.)</summary>
    public void CreatEnemy()
    {
        battleing = false;
        view.ShowBoard();
        // An earlier enemy goes at once, so that another call leaves a single one on the map.
        if (currentEnemy != null) DestroyNow(currentEnemy.gameObject);
        currentEnemy = Copy(DedoDaDazuEnter.allPrefabs.GetPrefab(enemyName.ToString()), enemyPos.position, Rotation.identity, transform).GetComponent<Enemy>();
        LevelConfigCSVType level = CSVManager.Instance.levelConfigs;
        // ReadLevelDrawAreaConfig has taken this number from the first row of the board, over the
        // one in the level's row.
        currentEnemy.ATK = level.EnemyATK;
        currentEnemy.transform.localScale = Vector3.one * level.EnemyScale;
    }

    public void MoveToBattle(Transform player)
    {
        if (GameManager.Instance.IsGameOver()) return;
        var unit = player.GetComponent<Character>();
        // Only who is too small needs another try; what is won can't be called off.
        if (unit.ATK >= currentEnemy.ATK) UIManager.Instance.restartBtn.gameObject.SetActive(false);
        unit.ChangeLookAt(Vector2.right);
        unit.IsMove(true);
        unit.SetMoveState(0);
        Vector3[] way = [.. playerMovePath.Select(point => point.position)];
        view.ShowDuel(way[^1], enemyPos.position);
        // The hero's own place comes first, so the way to the first point counts too; 14 metres at
        // RunSpeed 7 take 2 seconds.
        float length = new SplineLine([player.position, .. way], smooth: false).length;
        player.TweenPath(way, length / RunSpeed, smooth: false).Ease(Ease.Linear).OnEnd(() =>
        {
            unit.IsMove(false);
            this.Delay(0.1f, () =>
            {
                battleing = true;
                Battle(player);
            });
        });
    }

    public void Battle(Transform player)
    {
        // DrawManager.BeginAnew may have destroyed the hero during the short wait before this
        // call.
        if (!battleing || player == null) return;
        var unit = player.GetComponent<Character>();
        unit.Attack(currentEnemy);
        currentEnemy.Attack(unit);
        After(1, () => Decide(unit));
    }

    /// <summary>Unless the duel was called off, or the run is over.</summary>
    void After(float seconds, Action then) => this.Delay(seconds, () =>
    {
        if (battleing) then();
    });

    /// <summary>
    /// A tie goes to the hero: 12 against 12 wins, 11 against 12 loses. A win calls GameOver after
    /// 0.8 + 1.5 = 2.3 seconds, a loss after 1.
    /// </summary>
    void Decide(Character unit)
    {
        MiniVibration.PlayPreset(MiniVibration.PresetType.Selection);
        DedoDaDazuEnter entry = DedoDaDazuEnter.Instance;
        (entry.reached, entry.goal) = (unit.ATK, currentEnemy.ATK);
        if (unit.ATK < currentEnemy.ATK)
        {
            unit.Fail();
            currentEnemy.Victory();
            After(1, () => GameManager.Instance.GameOver(false));
            return;
        }
        entry.Celebrate();
        unit.Victory();
        currentEnemy.Fail();
        After(0.8f, () =>
        {
            UIManager.Instance.confettiBlastRainbow.SetActive(true);
            After(1.5f, () => GameManager.Instance.GameOver(true));
        });
    }
}
