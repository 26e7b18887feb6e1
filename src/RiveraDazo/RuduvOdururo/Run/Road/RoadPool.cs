namespace RuduvOdururoEnter;

/// <summary>Builds a level's road, and knows what the hero asks of it.</summary>
public class RoadPool : BaseBehavior
{
    public static RoadPool _instance;

    /// <summary>One for each level.</summary>
    public List<GameObject> roadList = new();
    public List<GameObject> createRoadList = new();

    /// <summary>Save points, in their order.</summary>
    public List<Transform> reliveList = new();
    public Transform End;

    /// <summary>Stretches of the road.</summary>
    public int p_Num;
    public List<BoxCollider> jumpList = new();
    public EnemyItem tempEnemy;

    protected override void OnInitFirst() => _instance = this;
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }

    public RoadItem CreateOne(Vector3 target, int index)
    {
        Log.Info("关卡预制体名称 : " + roadList[index].name);
        GameObject made = Copy(roadList[index], transform);
        made.transform.localScale = Vector3.one;
        made.SetActive(true);
        made.transform.SetPose(target, Rotation.identity);
        createRoadList.Add(made);
        var road = made.GetComponent<RoadItem>();
        road.Info();
        return road;
    }

    public void DesObjAll()
    {
        foreach (GameObject road in createRoadList)
            if (road != null)
            {
                road.GetComponent<RoadItem>().restore();
                // At once: the next road is built in the same frame.
                DestroyNow(road);
            }
        createRoadList = new();
    }
}
