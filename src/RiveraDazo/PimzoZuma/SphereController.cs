using System.Collections;

namespace vuskPimzoZadiEnter;

/// <summary>The chain on one path.</summary>
public partial class SphereController : Component
{
    const float NearHole = 2.5f;

    /// <summary>Of the path.</summary>
    public int index;

    /// <summary>From the ball nearest to the hole to the one nearest to the start.</summary>
    public readonly List<Sphere> spheres = new();
    public readonly List<Sphere> listPushers = new(), listMultiColors = new();
    public GameObject smokeHole;
    public float defaultSpeed, leaderBeginSpeed;

    /// <summary>All waves are there.</summary>
    public bool completeSpawning;

    /// <summary>The last ball at the front fell into the hole: nothing to reward in what follows from it.</summary>
    bool isFrontLost;

    /// <summary>Balls that have come, without pushers.</summary>
    public int spawned;

    /// <summary>The level, the same for all chains.</summary>
    public static Attacks attacks;

    public List<Vector3> Waypoints => Paths.instance.waypoints[index];

    /// <summary>Nothing of an earlier level is left. The cannon is filled before the chains are there, with colours that are on the paths.</summary>
    public static void Forget()
    {
        currentTypes.Clear();
        (lastSphere, sameSpheres, beginDelayTime, waitingToReverse) = (0, 0, 0, 0);
    }

    public override void Start()
    {
        defaultSpeed = attacks.speed;
        // Of two chains the second one replaces what the first has set up.
        foreach (string tag in new[] { "Quad", "Paths" })
            foreach (GameObject old in GameObject.FindAllWithTag(tag)) DestroyNow(old);
        foreach (GameObject template in new[] { attacks.quad, attacks.paths })
        {
            // Without a parent at first: paths read their points as they wake.
            GameObject made = Copy(template, template.transform.localPosition, Rotation.identity);
            MainController.instance.Place(made);
        }
        BallShooter.instance.SetUp(attacks);
        StartTask(SpawnWaves());
        CallLater(nameof(CheckHole), 2, 0.3f);
    }

    void CheckHole()
    {
        bool isNear = spheres.Count > 0 && spheres[0].GetDistanceToEnd() < NearHole;
        if (isNear && smokeHole == null) smokeHole = MonoUtils.Show(MonoUtils.instance.smokeHolePrefab, Waypoints[^1] + Vector3.back);
        else if (!isNear && smokeHole != null) Destroy(smokeHole);
    }

    public override void Update()
    {
        // Balls leave the list when they fall into the hole.
        foreach (Sphere ball in spheres.ToArray()) ball.MyUpdate();
        for (int i = listPushers.Count - 1; i >= 0; i--)
        {
            if (i >= listPushers.Count) continue;
            Sphere pusher = listPushers[i];
            Sphere before = Before(pusher);
            if (!pusher.IsHeader || (before != null && before.type != Sphere.Type.Pusher)) continue;
            bool isEarned = before != null || !isFrontLost;
            pusher.Explode();
            if (isEarned) ScoreNumber.instance.AddScore(10000);
        }
        EndLostReversing();
    }

    /// <summary>The next ball towards the hole, linked or not.</summary>
    public Sphere Before(Sphere ball)
    {
        int i = spheres.IndexOf(ball);
        return i > 0 ? spheres[i - 1] : null;
    }

    /// <summary>From the start of the path.</summary>
    public float DistanceToLast() => spheres.Count == 0 ? int.MaxValue : spheres[^1].GetDistanceToBegin();

    public void StopAll()
    {
        foreach (Sphere ball in spheres) ball.speed = 0;
    }

    /// <summary>What a pusher or the start pushes goes on. The rest waits for it.</summary>
    public void Resume()
    {
        foreach (Sphere head in Heads())
            if (head.GetTail() is var tail && (tail.type == Sphere.Type.Pusher || tail.GetDistanceToBegin() <= Sphere.Apart)) head.Run(defaultSpeed);
    }

    public void BeginBackwarding()
    {
        foreach (Sphere head in Heads())
        {
            head.speedBeforeBackwarding = head.speed;
            head.Run(Sphere.BACKWARD_SPEED, -1);
        }
    }

    public void EndBackwarding()
    {
        foreach (Sphere head in Heads())
            if (head.direction == -1) head.Run(head.speedBeforeBackwarding != 0 ? defaultSpeed : 0, 1);
    }

    Sphere[] Heads() => spheres.Where(ball => ball.IsHeader && ball.status == Sphere.Status.Moving).ToArray();

    /// <summary>A feast for a cleared path: points along what was left of it.</summary>
    public void GiveComplimentOnComplete(Sphere lastBall)
    {
        Vector3 place = lastBall.transform.position;
        int i = lastBall.pathIndex;
        var places = new List<Vector3> { place };
        while (PathWalk.Point(Waypoints, place, i, 1, 2, out int next) is { } further)
        {
            places.Add(further);
            (i, place) = (next, Waypoints[next]);
        }
        MainController.instance.completeTime = MathF.Max(MainController.instance.completeTime, Clock.time + 1.3f + 0.2f * places.Count);
        StartTask(Award(places));
    }

    static IEnumerator Award(List<Vector3> places)
    {
        foreach (Vector3 place in places)
        {
            yield return Wait.Seconds(0.2f);
            MainController.instance.GiveCompliment(place, 1000);
        }
    }
}
