namespace RirizidOriduv;

/// <summary>A camera that sweeps over the ground, and raises the alarm when the player stands in its spot.</summary>
public class LvCamera : Component
{
    /// <summary>Of the spot.</summary>
    const float Radius = 2.072359f;

    const float Thin = 0.2f;

    static readonly Color mRed = new(0.735849f, 0.2603239f, 0.2603239f, 1), pale = new(1, 0.94f, 0.7f);

    public GameObject point1, point2, Spot;

    /// <summary>Its light on the way to the spot.</summary>
    public MeshRenderer beam;
    Rotation first, second;

    /// <summary>0 looks at the first point, 1 at the second.</summary>
    float temp;

    /// <summary>A frame; its sign is the direction.</summary>
    public float speed = 0.005f;
    Transform cha;

    /// <summary>It has told of this visit.</summary>
    bool hasTigger;
    bool isStop;

    public override void Start()
    {
        first = Rotation.LookRotation(point1.transform.position - transform.position);
        second = Rotation.LookRotation(point2.transform.position - transform.position);
    }

    public override void Update()
    {
        if (!isStop)
        {
            temp += speed;
            if (temp >= 1 || temp <= 0) speed = -speed;
            transform.localRotation = Rotation.Slerp(first, second, temp);
        }
        if (cha == null) cha = GameObject.FindWithTag("Player").transform;
        Vector3 way = cha.position - Spot.transform.position;
        isStop = new Vector2(way.x, way.z).magnitude < Radius;
        Spot.GetComponent<SpriteRenderer>().color = isStop ? mRed : Color.white;
        if (beam != null) beam.material.color = (isStop ? mRed : pale) with { a = Thin };
        if (isStop && !hasTigger) EventManager.Instance.Broadcast(EventDefine.EenemyWarn_Start);
        hasTigger = isStop;
    }
}
