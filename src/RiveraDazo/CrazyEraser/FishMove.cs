/*
 * Waits for the win flag, then moves its object by a speed chosen from the tag and has it
 * destroyed.
 */
namespace CrazyEraser;

/// <summary>Swims away once the level is won; its tag says where.</summary>
public class FishMove : Component
{
    VirtoryFlag virtoryFlag;

    public override void Start() => virtoryFlag = FindObject<VirtoryFlag>();
    public override void Update() => fishMove();

    public void fishMove()
    {
        if (!virtoryFlag.win) return;
        Vector2 speed = gameObject.tag switch
        {
            "tag1" => new(-5, 1.5f), "tag2" => new(-3, 0.3f), "tag3" => new(-5, -1.5f), "tag4" => new(5, -2.5f), "tag5" => new(4, 2), _ => Vector2.zero,
        };
        // Per second: "tag1" gets 10 to the left and 3 up within the 2 seconds.
        transform.position += (Vector3)speed * Clock.deltaTime;
        Destroy(gameObject, 2);
    }
}
