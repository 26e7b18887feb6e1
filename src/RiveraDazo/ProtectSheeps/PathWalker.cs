using System.Collections;

namespace ProtectSheeps;

/// <summary>A wolf's legs.</summary>
public class PathWalker : Component
{
    /// <summary>Metres a second.</summary>
    public float speed = 1.9f;
    public bool canMove = true;

    /// <summary>What is heard and seen when its nose meets a stake.</summary>
    public SoundClip bump;
    public GameObject stars;

    /// <summary>Where its way ends.</summary>
    Vector3 goal;

    public void Follow(List<Vector3> points) => StartTask(Walk(points));

    /// <param name="points">As near as one gets to the sheep.</param>
    /// <param name="sheep">Where they are: the wolf looks there.</param>
    public void RunAgainst(List<Vector3> points, Vector3[] sheep, Action bumped)
    {
        goal = points[^1];
        StartTask(Bump(points, sheep, bumped));
    }

    IEnumerator Walk(IEnumerable<Vector3> points)
    {
        foreach (Vector3 point in points)
        {
            LookTo(point);
            while (transform.position != point)
            {
                if (canMove) transform.position = Vector3.MoveTowards(transform.position, point, speed * Clock.deltaTime);
                yield return null;
            }
        }
    }

    IEnumerator Bump(List<Vector3> points, Vector3[] sheep, Action bumped)
    {
        const int LastSteps = 3;
        BoneFigure wolf = GetComponent<SkelvoAnimation>().mSkelvo;
        Transform figure = wolf.transform;
        // By then all wolves know where they go.
        yield return null;
        float aside = Aside();
        Vector3 rest = figure.localPosition + new Vector3(aside, 0, 0);
        yield return Walk(points.SkipLast(LastSteps));
        // Before it is there: it stops where it is when another one gets a sheep.
        if (aside != 0) figure.TweenLocalPosition(rest, 0.3f);
        yield return Walk(points.TakeLast(LastSteps));
        Vector3 here = transform.position, nearest = sheep.MinBy(one => Vector3.Distance(one, here));
        LookTo(nearest);
        if (aside != 0) wolf.flipX = aside > 0;
        yield return figure.TweenLocalPosition(rest + (nearest - here).normalized * 0.16f, 0.12f).Ease(Ease.QuadIn);
        SoundSource.PlayAt(bump, SoundMgr.Instance.transform.position);
        stars.SetActive(true);
        yield return figure.TweenLocalPosition(rest, 0.35f).Ease(Ease.BackOut);
        bumped();
    }

    /// <summary>Wolves at one stake stand on either side of it, or they look like one with two heads.</summary>
    float Aside()
    {
        const float Apart = 0.62f;
        PathWalker[] here = [.. transform.parent.GetComponentsInChildren<PathWalker>().Where(wolf => wolf.goal == goal)];
        return (Array.IndexOf(here, this) - (here.Length - 1) / 2f) * Apart;
    }

    void LookTo(Vector3 point)
    {
        if (MathF.Abs(point.x - transform.position.x) > 0.01f) GetComponent<SkelvoAnimation>().mSkelvo.flipX = point.x < transform.position.x;
    }
}
