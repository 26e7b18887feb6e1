/*
 * While iskai is set, Update gathers time, and Shoot traces a bouncing way by raycasts, then hands
 * its points and target to the arrow. Start makes that one arrow, hidden, and every shot puts it
 * back at qidian and uses it again.
 */
namespace WanMeiSheJi;

/// <summary>A crossbow that sleeps until an arrow hits it. Then it shoots every two seconds, at whoever stands there.</summary>
public class JiguanJian : Component
{
    const float Pause = 2;
    const int Bounces = 12;
    static readonly int ends = LayerMask.GetMask("L12", "L14", "L15", "L16");

    /// <summary>Awake.</summary>
    public bool iskai;

    /// <summary>Where its arrows start.</summary>
    public Transform qidian;
    [NotStored] public float istime;
    [NotStored] public JianTouMove jiantou;
    public Animator isani;

    public override void Start()
    {
        GameObject arrow = Copy(GameManager.Getinstance.leveinter.jiantoumoai, transform);
        jiantou = arrow.AddComponent<JianTouMove>();
        arrow.SetActive(false);
        isani.Play(iskai ? "stand" : "run");
        // Whoever begins the level has a moment to look around.
        if (iskai) istime = -10;
    }

    /// <summary>
    /// Works once; later calls change nothing. The time is set to 10, already above Pause, so the
    /// next Update shoots.
    /// </summary>
    public void OpengKai()
    {
        if (iskai) return;
        PaoTaiTishi hint = GameManager.Getinstance.jiguantishi;
        if (hint != null) hint.ShowTishi();
        isani.Play("attack", 0, 0);
        (iskai, istime) = (true, 10);
    }

    public override void Update()
    {
        if (!iskai) return;
        istime += Clock.deltaTime;
        // A crossbow awake from Start counts up from -10, so its first shot comes after a little
        // more than 12 seconds.
        if (istime <= Pause) return;
        istime = 0;
        Shoot();
    }

    void Shoot()
    {
        isani.Play("attack", 0, 0);
        var way = new List<Vector3>();
        GameObject target = null;
        Vector3 from = qidian.position, direction = transform.forward;
        // At most 13 casts: the straight one and 12 bounces. If no cast meets a layer of ends,
        // target stays null and way keeps the points found so far.
        for (int cast = 0; cast <= Bounces && Physics.Raycast(from, direction, out RayHit hit); cast++)
        {
            way.Add(hit.point);
            if ((ends & (1 << hit.gameObject.layer)) != 0)
            {
                target = hit.gameObject;
                break;
            }
            (from, direction) = (hit.point, ZhuScr.Reflect(direction, hit.normal));
        }
        jiantou.transform.position = qidian.position;
        jiantou.gameObject.SetActive(true);
        jiantou.OnStarMove(target, way, false);
    }
}
