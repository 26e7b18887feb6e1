namespace vuskPimzoZadiEnter;

// Praise and points.
public partial class MainController
{
    public Compliment compliment;

    /// <summary>Bursts since a shot last hit nothing.</summary>
    public int numContinuousExplode;
    public float lastShootTime = -1, lastSuccessShootTime = -2, completeTime;

    public void OnCannonShoot()
    {
        if (lastSuccessShootTime < lastShootTime) numContinuousExplode = 0;
        lastShootTime = Clock.time;
    }

    /// <summary>What a burst is praised with. The first rule that fits decides.</summary>
    /// <param name="run">Bursts in a row, this one too.</param>
    /// <returns>No type: no praise.</returns>
    public static (Compliment.Type? type, int bonus) Praise(int run, int balls)
    {
        (Compliment.Type type, int bonus)[] grades = [(Compliment.Type.GoodJob, 500), (Compliment.Type.Welldone, 1000), (Compliment.Type.Great, 2000), (Compliment.Type.Excellent, 4000)];
        foreach ((int i, var grade) in grades.Index())
            if (run == i + 5 || balls == i + 5) return grade;
        return run >= 9 || balls >= 9 ? (Compliment.Type.Awesome, 8000)
            : run == 4 ? (Compliment.Type.Fourhit, 0)
            : run == 3 ? (Compliment.Type.Threehit, 0)
            : (null, 0);
    }

    public void GiveCompliment(List<Sphere> balls)
    {
        lastSuccessShootTime = Clock.time;
        numContinuousExplode++;
        (Compliment.Type? type, int bonus) = Praise(numContinuousExplode, balls.Count);
        if (type is null) return;
        compliment.DoTask(type.Value);
        if (bonus > 0) GiveCompliment(balls[balls.Count / 2].transform.position, bonus);
    }

    /// <summary>Stars fly from there to the score, and the points come with them.</summary>
    public void GiveCompliment(Vector3 position, int bonus)
    {
        Vector3 target = MonoUtils.instance.scoreMoveTarget.position;
        float seconds = Fly(position, SidePoint(position, target) + Vector3.back, target - new Vector3(0.3f, 0, 0));
        Timer.Schedule(this, seconds, () => ScoreNumber.instance.AddScore(bonus));

        GameObject text = Copy(MonoUtils.instance.bonusText, position, Rotation.identity);
        Place(text);
        text.GetComponent<BonusText>().Show("+" + bonus);
    }

    /// <summary>A flight bends towards the middle of the picture.</summary>
    public static Vector3 SidePoint(Vector3 from, Vector3 to)
    {
        Vector3 a = CUtils.GetMiddlePoint(from, to, 0.5f), b = CUtils.GetMiddlePoint(from, to, -0.5f);
        return a.magnitude < b.magnitude ? a : b;
    }

    /// <returns>When what it stands for counts.</returns>
    float Fly(params Vector3[] waypoints)
    {
        var spawner = GetComponent<SpawnAndMoveObjects>();
        spawner.waypoints = [.. waypoints];
        StartTask(spawner.DoTask());
        return (waypoints[^1] - waypoints[0]).magnitude / 7;
    }
}
