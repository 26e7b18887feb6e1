/*
 * Turns a placed copy of a road into one that can be played. RoadPool.CreateOne activates the
 * copy, sets its pose and then calls Info, which hands the road's data to RoadPool and walks the
 * marker children so that EnemyPool and ObsPool can fill them. RunLayer and SaveMarks read that
 * data from RoadPool, so Info has to run before they do.
 */
namespace RuduvOdururoEnter;

/// <summary>A road: its markers become save points, leaps, enemies and obstacles.</summary>
public class RoadItem : Pooled_BehaviorUnit
{
    public int p_Num;
    public Transform End;

    /// <summary>Their children are the markers.</summary>
    public Transform relivePos, enemyPos, obsPos;

    /// <summary>Of a boss road: markers that open one after the other.</summary>
    public List<BoxCollider> jumpTriggerList = new();
    public RustbellSetting setting;
    public EnemyItem enemy;

    /// <summary>
    /// Place reads setting, so the road has to be enabled before Info is called.
    /// </summary>
    public override void OnEnable() => setting = RustbellSetting.Instance;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public void Info()
    {
        RoadPool pool = RoadPool._instance;
        // The pool gets this very list, so a change on either side shows in both.
        pool.jumpList = jumpTriggerList;
        foreach (BoxCollider marker in jumpTriggerList) marker.enabled = false;
        (pool.p_Num, pool.End) = (p_Num, End);
        pool.reliveList = relivePos.Cast<Transform>().ToList();
        foreach (Transform marker in enemyPos) Place(marker);
        foreach (Transform marker in obsPos)
        {
            var choice = marker.GetComponent<ObsChoose>();
            ObsPool._instance.CreateOne(marker, marker.localScale, (int)choice.obsType, choice.peoplePos);
        }
    }

    void Place(Transform marker)
    {
        bool isHostage = marker.name.Contains("hostage");
        enemy = EnemyPool._instance.CreateAt(marker, isHostage ? "_Renzhi" : EnemyPool.PoseOf(marker.name, ("Boss1", "_Boss1IK"), ("Boss2", "_Boss2IK")));
        if (isHostage ? setting.isCreateHostageUITalk : enemy.enemyType == EnemyType.Boss ? setting.isCreateBossUITalk : enemy.enemyType == EnemyType.Normal && setting.isCreateNormalUITalk)
            UIPool.instance.CreateUITalk(isHostage ? UITalkType.Hostage : UITalkType.Enemy, enemy.transform);
        // On a boss road a later marker overwrites an earlier one, so the enemy placed last
        // becomes RunLayer's Boss.
        if (Player.road.isBoss == 1) RoadPool._instance.tempEnemy = enemy;
    }
}
