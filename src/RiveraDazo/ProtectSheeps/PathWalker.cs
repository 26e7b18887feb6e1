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

    public void Follow(List<Vector3> points) => StartTask(Walk(points));

    /// <param name="points">As near as one gets to the sheep.</param>
    /// <param name="sheep">Where they are: the wolf looks there.</param>
    public void RunAgainst(List<Vector3> points, Vector3[] sheep, Action bumped) => StartTask(Bump(points, sheep, bumped));

    IEnumerator Walk(List<Vector3> points)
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
        yield return Walk(points);
        Vector3 here = transform.position, nearest = sheep.MinBy(one => Vector3.Distance(one, here));
        LookTo(nearest);
        Transform figure = GetComponent<SkelvoAnimation>().mSkelvo.transform;
        Vector3 rest = figure.localPosition;
        yield return figure.TweenLocalPosition(rest + (nearest - here).normalized * 0.16f, 0.12f).Ease(Ease.QuadIn);
        SoundSource.PlayAt(bump, SoundMgr.Instance.transform.position);
        stars.SetActive(true);
        yield return figure.TweenLocalPosition(rest, 0.35f).Ease(Ease.BackOut);
        bumped();
    }

    void LookTo(Vector3 point)
    {
        if (MathF.Abs(point.x - transform.position.x) > 0.01f) GetComponent<SkelvoAnimation>().mSkelvo.flipX = point.x < transform.position.x;
    }
}
