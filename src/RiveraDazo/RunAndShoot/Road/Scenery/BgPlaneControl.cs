namespace RunAndShootEnter;

/// <summary>Planes far below the road. The last one comes to the front when the hero has passed it.</summary>
public class BgPlaneControl : Component
{
    /// <summary>He is so far past a plane before it leaps.</summary>
    const float Past = 5000;

    public static BgPlaneControl Instance;

    public List<GameObject> mapList;

    /// <summary>Of a plane, along the road.</summary>
    public float mapStep = 4800;
    public int currentId;

    public override void Awake() => Instance = this;
    public override void Start() => InitData();

    public void InitData()
    {
        for (int i = 0; i < mapList.Count; i++) mapList[i].transform.localPosition = new Vector3(0, 0, mapStep * i);
    }

    public override void Update()
    {
        if (PlayerController.Instance.mTrans.position.z > mapStep * currentId + Past) SetMapPosition(currentId++);
    }

    public void SetMapPosition(int id) => mapList[id % mapList.Count].transform.localPosition += new Vector3(0, 0, mapStep);
}
