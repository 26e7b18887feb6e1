namespace ProtectSheeps;

/// <summary>Whatever stands on the meadow: it goes to the middle of its cell and closes it, or keeps stakes away.</summary>
public class ObstacleInit : Component
{
    public ObstaclesType mObType;

    /// <summary>How far above the middle of its cell it stands.</summary>
    public float mYDiff;

    public MeadowCell node;
    public Vector3 pos;

    /// <summary>Whom a wolf has touched last.</summary>
    public ObstacleInit colliderObj;

    public override void Start()
    {
        node = GetComponentInParent<Meadow>().NearestWalkable(transform.position);
        if (node is null) return;
        transform.position = pos = node.position + new Vector3(0, mYDiff, 0);
        if (mObType is ObstaclesType.Wood or ObstaclesType.Stone) node.walkable = false;
        else GameMgr.Instance.mIndexList.AddRange([node.index, node.index + Const.RowGridNum]);
        GameMgr.Instance.StartCheckGameResult();
    }

    public override void OnTriggerEnter2D(Collider2D other)
    {
        Log.Info(other.name);
        if (mObType != ObstaclesType.Wolf) return;
        colliderObj = other.GetComponent<ObstacleInit>();
        if (colliderObj != null && colliderObj.mObType == ObstaclesType.Sheep) GameMgr.Instance.GameOver();
    }
}
