using System.Collections;

namespace BrickTower;

/// <summary>A place where a whole stack of bricks lies, and comes again some time after it was taken.</summary>
public class BrickHoard : Component
{
    public int count = 12;

    /// <summary>Seconds.</summary>
    public float interval = 12;

    public override void Start() => StartTask(Fill());

    IEnumerator Fill()
    {
        while (true)
        {
            yield return Moment.Seconds(1);
            BricksManager field = BricksManager.Instance;
            // Above the ground, so that it falls.
            var stack = new List<Transform> { transform };
            for (int i = 0; i < count; i++)
            {
                Transform brick = field.BrickPool_Get().transform;
                brick.SetPose(transform.position + Vector3.up * (3 + i * DATA_PARAMS.brickThickness), Rotation.identity);
                brick.localScale = DATA_PARAMS.brickScale;
                stack.Add(brick);
            }
            Transform lowest = stack[1];
            field.BrickDropToGround(stack);
            while (lowest.parent == field.bricksParent && lowest.gameObject.activeSelf && lowest.childCount > 0) yield return Moment.Seconds(0.5f);
            yield return Moment.Seconds(interval);
        }
    }
}
