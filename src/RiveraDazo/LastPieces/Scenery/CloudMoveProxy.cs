/*
 * Moves its object against its own right axis and puts it back once its local x reaches -LimitPos.
 */
namespace LastPiecesEnter;

/// <summary>A cloud that drifts to its left, always equally fast, and comes again from the right.</summary>
public class CloudMoveProxy : Component
{
    public float Speed = 10, LimitPos = 220;

    float startZ;

    public override void Start()
    {
        startZ = transform.localPosition.z;
        string path = name;
        for (Transform above = transform.parent; above != null; above = above.parent) path = above.name + "/" + path;
        Log.Warning($"云的信息 name={name}   loaclZ={startZ},Z={transform.position.z}  路径为：{path}");
    }

    public override void Update()
    {
        if (Clock.timeScale == 0) return;
        // The division takes slow motion out again: at a timeScale of 0.5, a deltaTime of 0.01
        // moves it 0.2 at speed 10.
        transform.position -= transform.right * (Speed * Clock.deltaTime / Clock.timeScale);
        if (transform.localPosition.x <= -LimitPos) transform.localPosition = transform.localPosition with { x = LimitPos, z = startZ };
    }
}
