/*
 * Keeps a pool of arrows and flies them in volleys. LaunchArrows takes one arrow for each archer,
 * names it after the tower's tag and starts two tasks: one moves it along an arc and then turns
 * its collider off, the other puts it back into the pool. Start fills the pool, and an empty pool
 * makes new arrows as they are needed.
 */
using System.Collections;
using RiveraDazo.Kits;

namespace BrickTower;

/// <summary>Flies arrows, and keeps those that have landed for the next volley.</summary>
public class ArrowsManager : OnlyPart<ArrowsManager>
{
    /// <summary>Metres above the straight way, in the middle of a flight.</summary>
    const float Arch = 1;

    /// <summary>Seconds from the shot until an arrow is taken away.</summary>
    const float Life = 1.5f;

    public GameObject pfArrow;
    [NotStored] public Transform arrowParent;
    readonly Queue<GameObject> qArrows = new();

    [NotStored] public int qMaxCount = 50;

    /// <summary>Seconds.</summary>
    [NotStored] public float arrowGoTime = 0.15f;
    [NotStored] public GameObject tempArrow;
    [NotStored] public Vector3 ranTargetPos;

    /// <summary>So far beside the target arrows may land.</summary>
    [NotStored] public float launchOffset = 1;

    public int pooled => qArrows.Count;

    public override void Start() => ArrowPool_Init();

    public void ArrowPool_Init()
    {
        // Found before the loop, because each new arrow is placed below it.
        arrowParent = FindGameObject.FindTarget(transform, DATA_NAME.NAME_ArrowsParent);
        qArrows.Clear();
        for (int i = 0; i < qMaxCount; i++) ArrowsPool_Recycle(NewArrow());
    }

    GameObject NewArrow() => Copy(pfArrow, Vector3.zero, Rotation.identity, arrowParent);

    public GameObject ArrowsPool_Get()
    {
        if (!qArrows.TryDequeue(out GameObject arrow))
        {
            Log.Info("池已用光，生成新物体一个");
            arrow = NewArrow();
        }
        arrow.SetActive(true);
        arrow.GetComponent<Collider>().enabled = true;
        return arrow;
    }

    public void ArrowsPool_Recycle(GameObject arrow)
    {
        // An arrow queued twice would be handed out for two shots at once.
        if (qArrows.Contains(arrow)) return;
        // Tested before adding, so up to 51 arrows can wait with a maximum of 50; one that comes
        // back after that is destroyed.
        if (qArrows.Count > qMaxCount)
        {
            Destroy(arrow);
            return;
        }
        ArrowsPool_PreRecycle(arrow);
        qArrows.Enqueue(arrow);
        arrow.SetActive(false);
        arrow.GetComponent<Collider>().enabled = false;
    }

    public void ArrowsPool_PreRecycle(GameObject arrow) => arrow.transform.SetParent(arrowParent);

    /// <param name="tag">Of the tower: its own side does not mind these arrows.</param>
    public void LaunchArrows(List<Transform> archers, Vector3 target, string tag)
    {
        foreach (Transform archer in archers)
        {
            tempArrow = ArrowsPool_Get();
            tempArrow.transform.SetPose(archer.GetChild(0).position, Rotation.identity);
            tempArrow.name = tag;
            ranTargetPos = target + Vector3.forward * Chance.Range(-launchOffset, launchOffset) + Vector3.left * Chance.Range(-launchOffset, launchOffset);
            // Both fields are overwritten for the next archer; each flight keeps its own values
            // because they are passed as arguments.
            StartTask(LaunchWithParabola(archer.position, ranTargetPos, tempArrow));
            StartTask(DelayDestroyArrow(tempArrow));
        }
    }

    public static Vector3 Parabola(Vector3 start, Vector3 end, float height, float t)
    {
        // The arc adds 4h(t - t²) to the straight way: nothing at either end, and with h = 1 it is
        // 0.75 at t = 0.25 and 1 at t = 0.5.
        Vector3 straight = Vector3.Lerp(start, end, t);
        return new Vector3(straight.x, 4 * (height * t - height * t * t) + straight.y, straight.z);
    }

    public IEnumerator LaunchWithParabola(Vector3 start, Vector3 end, GameObject arrow)
    {
        float t = 0;
        Tweens.To(() => t, v =>
        {
            t = v;
            Vector3 place = Parabola(start, end, Arch, t);
            // Turned before it is moved: from its old place the next one gives the direction of
            // flight, from the new place there would be none.
            arrow.transform.LookAt(place);
            arrow.transform.position = place;
        }, 1, arrowGoTime).Ease(Ease.Linear).TiedTo(arrow);
        yield return Moment.Seconds(arrowGoTime + 0.1f);
        arrow.GetComponent<Collider>().enabled = false;
        yield return null;
    }

    public IEnumerator DelayDestroyArrow(GameObject arrow)
    {
        // Must outlast the other task, which turns the collider off 0.25 seconds after the shot.
        // Otherwise that could strike an arrow already launched again.
        yield return Moment.Seconds(Life);
        ArrowsPool_PreRecycle(arrow);
        ArrowsPool_Recycle(arrow);
    }
}
