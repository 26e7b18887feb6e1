/*
 * Brings a flying bubble to rest in a cell of the field. StopBall halts it and starts pullToMesh,
 * which looks for a free cell in growing circles, takes it, plays the nudge and then lets
 * AfterStopBall pop what matches. The flags findMesh and stopedBall carry the state between these
 * steps: SetMesh turns the first off and the second on, and Settle uses the second up. The steps
 * keep their order because matching only sees bubbles that are already on the Bubbles layer.
 */
using System.Collections;

namespace DadorevUvurazEnter;

partial class Ball
{
    /// <summary>
    /// With y at -1000, the first free cell that SetMesh meets counts as higher and is taken.
    /// </summary>
    static readonly Vector3 nowhere = new(-1000, -1000, -10);

    /// <summary>It still looks for a cell.</summary>
    public bool findMesh;

    /// <summary>Where its cell is.</summary>
    public Vector3 meshPos = nowhere;

    public void StopBall(bool pulltoMesh = true, Ball otherBall = null)
    {
        launched = true;
        main.latestLaunchedBall = this;
        mainscript.lastBall = transform.position;
        Ball near = main.BallOnLine[num] != null ? main.BallOnLine[num] : otherBall;
        if (near != null && near.square != null) near.square.EnableMeshesAround();
        (target, setTarget, findMesh) = (Vector3.zero, false, true);
        if (rb != null) rb.velocity = Vector2.zero;
        // Comes after findMesh was set: a shot is not on the Bubbles layer yet, and its box is
        // enabled only through that flag.
        SetUpCollider();
        if (pulltoMesh) StartTask(pullToMesh(otherBall, null));
        // Cleared only after the task was started, since pullToMesh reads this entry in its first
        // step.
        main.reverseMesh[num] = null;
    }

    public IEnumerator pullToMesh(Ball otherBall, Action callback)
    {
        Square reserved = main.reverseMesh[num], nearest = null;
        transform.SetParent(creatorBall.Instance.Meshes.transform);
        if (rb != null) DestroyNow(rb);
        yield return Wait.PhysicsStep;
        dropTarget = transform.position;
        if (reserved != null) nearest = SetMesh(reserved.boxCollider, null);
        // Each round tries 0.1 first and then the wider circle: 0.2, 0.4, 0.6 and so on, one
        // physics step apart. A reserved cell that was free has already ended the search, so the
        // loop is skipped.
        for (float radius = 0.2f; findMesh; radius += 0.2f)
        {
            nearest = BestCell(0.1f, nearest);
            if (findMesh) nearest = BestCell(radius, nearest);
            if (findMesh) yield return Wait.PhysicsStep;
        }
        if (nearest != null)
        {
            // It has no body any more, so the cell would never hear of it.
            nearest.Busy = this;
            GetComponent<bouncer>().offset = nearest.offset;
            if (LevelData.GetTarget() == TargetType.Round) main.GetComponentInChildren<LockLevelRounded>().Rotate(target, transform.position);
        }
        // What matches is asked from its cell.
        if (stopedBall) Settle();
        main.connectNearBallsGlobal();
        if (nearest != null)
        {
            main.animTable.Clear();
            PlayHitAnim(transform.position, main.animTable);
        }
        AfterStopBall();
        yield return Wait.Seconds(0.5f);
        creatorBall.Instance.OffGridColliders();
        callback?.Invoke();
    }

    Square BestCell(float radius, Square best)
    {
        foreach (Collider2D cell in Physics2D.Overlap(Probe2D.Circle(transform.position, radius), Layers.Mask(Layers.Cells))) best = SetMesh(cell, best);
        return best;
    }

    /// <summary>Of the free cells the highest wins.</summary>
    public Square SetMesh(Collider2D obj, Square busyMesh)
    {
        Square cell = obj.GetComponent<Square>();
        if (cell == null)
        {
            Destroy(gameObject, 1e-05f);
            return busyMesh;
        }
        // A taken cell leaves findMesh on, so the search goes on with a wider circle.
        if (cell.Busy != null) return busyMesh;
        (findMesh, stopedBall) = (false, true);
        // Equal heights pass: of cells at y 1.2, 1.6 and 1.6, the last one met wins.
        if (cell.transform.position.y < meshPos.y) return busyMesh;
        meshPos = cell.transform.position;
        return cell;
    }

    void Settle()
    {
        transform.position = meshPos;
        stopedBall = false;
        if (!newBall) return;
        newBall = false;
        gameObject.layer = Layers.Bubbles;
        // The layer must be set before this, as with both search flags off it alone keeps the box
        // enabled.
        SetUpCollider();
        main.checkBall = this;
        enabled = false;
    }

    /// <summary>
    /// A power-up that already fired while the group popped does not fire again here, because
    /// ExecutePowerup checks executed.
    /// </summary>
    public void AfterStopBall()
    {
        DestroyMatchColors();
        ExecutPowerupsAround(null);
        CheckNearBreakable(ItemKind.color);
        main.BallOnLine[num] = null;
        if (main.newBall == this) main.newBall = null;
    }

    /// <summary>
    /// Nudges the neighbours away from the point and squeezes this bubble. The table holds who has
    /// moved, so none moves twice, and no neighbour is added once it holds 50.
    /// </summary>
    public void PlayHitAnim(Vector3 newBallPos, HashSet<Ball> animTable)
    {
        Ball first = null;
        foreach (Ball ball in Within(newBallPos, 0.5f))
        {
            if (ball == this || animTable.Contains(ball) || animTable.Count > 49) continue;
            if (first == null) first = ball;
            ball.PlayHitAnimCorStart(newBallPos, 0.15f, animTable);
        }
        if (first != null && !animTable.Contains(this)) PlayHitAnimCorStart(first.transform.position, 0, animTable);
    }

    void PlayHitAnimCorStart(Vector3 from, float strength, HashSet<Ball> animTable)
    {
        animTable.Add(this);
        Vector3 push = (transform.position - from).normalized * strength;
        Tweens.Stop(picture.transform);
        // A nudge cut short would leave the picture off its place, so it is put back before the
        // next one starts.
        picture.transform.localPosition = Vector3.zero;
        Tweens.Sequence().Append(picture.transform.TweenLocalPosition(push, 0.08f)).Append(picture.transform.TweenLocalPosition(Vector3.zero, 0.22f).Ease(Ease.BackOut));
        // Strength 0 makes the push zero, so the bubble that landed is only squeezed.
        if (strength == 0) picture.transform.PunchScale(new Vector3(0.18f, -0.18f, 0), 0.3f, 5);
    }
}
