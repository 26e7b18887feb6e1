/*
 * Makes the people of a road and keeps the list of those who still live. CreateAt reads a marker,
 * CreateOne copies the template for its pose and lets EnemyItem.Info dress the copy. Nobody is
 * used again: Fall takes the dead off the list and destroys them, and DesObjAll does so with the
 * rest.
 */
namespace RuduvOdururoEnter;

public class EnemyPool : BaseBehavior
{
    public static EnemyPool _instance;

    /// <summary>Found by their names: "Enemy" and a pose such as "_StandIK".</summary>
    public List<GameObject> enemyPrefabList = new();

    /// <summary>Those that live on this road.</summary>
    public List<GameObject> createEnemyList = new();
    public GameObject enemy;

    public override void OnEnable() => _instance = this;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    /// <param name="_isplay">Kept; it changes nothing.</param>
    public EnemyItem CreateOne(Vector3 target, Rotation rotation, string _name, EnemyType enemyType, int _textureIndex, int _hp, bool _isplay)
    {
        GameObject template = enemyPrefabList.Find(e => e.name == "Enemy" + _name);
        if (template == null) throw new InvalidOperationException("There is no template 'Enemy" + _name + "'");
        enemy = Copy(template, transform);
        // Fall tells the bosses apart by this name, so the copy must bear the template's.
        enemy.name = template.name;
        enemy.transform.localScale = Vector3.one;
        // Info needs what EnemyItem.OnEnable finds, so he is active before it is called.
        enemy.SetActive(true);
        enemy.transform.SetPose(target, rotation);
        var item = enemy.GetComponent<EnemyItem>();
        item.Info(enemyType, _textureIndex, _hp, _isplay);
        createEnemyList.Add(enemy);
        return item;
    }

    /// <summary>The pose that a marker's name asks for.</summary>
    internal static string PoseOf(string marker, params (string part, string pose)[] bosses)
    {
        // The order decides: "3_" beats the bosses' parts, and these beat "5_". A marker "5_1"
        // without a boss's part gives "_HangIK", hence the template "EnemyHangIK" with its
        // underscore, "Enemy_HangIK".
        if (marker.Contains("3_")) return "_SlantIK";
        foreach ((string part, string pose) in bosses)
            if (marker.Contains(part)) return pose;
        return marker.Contains("5_") ? "_HangIK" : "_StandIK";
    }

    internal EnemyItem CreateAt(Transform marker, string pose)
    {
        var choice = marker.GetComponent<EnemyChoose>();
        return CreateOne(marker.position, marker.rotation, pose, choice.enemyType, choice.textureIndex, choice._hp, choice.isPlay);
    }

    public void DesObjAll()
    {
        foreach (GameObject one in createEnemyList)
            if (one != null)
            {
                // This must not take anybody off the list while the loop runs over it.
                one.GetComponent<EnemyItem>().restore();
                Destroy(one);
            }
        createEnemyList = new();
    }
}
