namespace RunAndShootEnter;

/// <summary>A piece of scenery that leaps ahead when the hero has left it behind.</summary>
public class SceneryItem : Component
{
    /// <summary>Units along the road.</summary>
    public float sceneryLength = 3000;
    public Vector3 startPos;

    /// <summary>How far the hero was ahead of it.</summary>
    public float offsetLength;

    static float hero => PlayerController.Instance.mTrans.position.z;

    public override void Awake() => startPos = transform.position;
    public override void Start() => InitData();

    public void InitData()
    {
        transform.position = startPos;
        offsetLength = hero - startPos.z;
    }

    public override void Update()
    {
        if (hero - transform.position.z - offsetLength > sceneryLength) transform.position += new Vector3(0, 0, sceneryLength);
    }
}
