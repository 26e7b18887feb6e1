/*
 * Answers a right press by swapping the waiting rabbit for the moving one and laying the stick at
 * a fixed place. ClickLevelBehavior0 calls Answer only when useAni is off, and solves the level
 * straight after. Children that are missing are skipped.
 */
namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>One thing is right, and a rabbit runs into it.</summary>
public class ClickLevelBehavior3 : ClickLevelBehavior0
{
    static readonly Vector3 caught = new(0, -2, 0), fallen = new(1.5f, -3, 0);

    protected override void Answer(GameObject obj)
    {
        base.Answer(obj);
        Transform item = obj.transform;
        if (item.Find("MovingRabbit").Exists(out Transform rabbit))
        {
            rabbit.gameObject.SetActive(true);
            rabbit.SetPose(caught, Rotation.identity);
        }
        if (item.Find("StaticRabbit").Exists(out Transform waiting)) waiting.gameObject.SetActive(false);
        if (item.Find("Stick").Exists(out Transform stick)) stick.SetPose(fallen, Rotation.identity);
    }
}
