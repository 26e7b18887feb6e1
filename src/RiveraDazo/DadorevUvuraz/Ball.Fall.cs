/*
 * Lets a bubble leave the field by falling. StartFall frees it from its cell and turns it into a
 * loose body; when it then touches something, Meet in the other half of the class sends it to
 * FallInto, which lets a pot swallow it. Cubs are freed on the way and fly to the counter as a
 * copy. PushBallAFterWin is a second way out, for moves left over.
 */
using System.Collections;

namespace DadorevUvurazEnter;

partial class Ball
{
    /// <summary>
    /// Makes Meet hand each touch to FallInto, and keeps StartFall from running twice.
    /// </summary>
    public bool falling;

    /// <summary>The freed cub, on its way to the counter.</summary>
    public GameObject cubGui;

    /// <summary>
    /// Shares of the way by seconds. Both are complete at 0.5, but the height lags: at 0.2 it has
    /// only 0.15.
    /// </summary>
    static readonly Curve across = new(new(0, 0), new(0.5f, 1)), up = new(new(0, 0), new(0.2f, 0.15f), new(0.5f, 1));

    public void StartFall()
    {
        if (falling || destroyed) return;
        falling = true;
        tag = "Destroy";
        enabled = setTarget = false;
        LeaveCell();
        // A cub counts only where the level asks for cubs; other targets get a star instead.
        if (isTarget && LevelData.IsTargetCubs())
        {
            FlyToTarget();
            isTarget = false;
            // Its bubble falls on, empty.
            ClearDecorations();
        }
        else if (isTarget) creatorBall.Instance.ShowTargetStar(transform.position);
        transform.SetParent(DadorevUvurazEnter.Instance.levelRoot);
        gameObject.layer = Layers.Free;
        if (rb == null) AddBody();
        (rb.kind, rb.gravityScale) = (BodyKind.Dynamic, 1);
        rb.velocity += Vector2.right * Chance.Range(-2, 2);
        (circle.enabled, circle.isTrigger, circle.radius) = (false, false, 0.3f);
        box.enabled = true;
    }

    /// <summary>
    /// Only a pot ends the fall, other touches are passed over.
    /// </summary>
    void FallInto(Collider2D other)
    {
        if (destroyStarted || !name.Contains("ball") || other.GetComponent<Pot>() == null) return;
        sounds.PlayLimitSound(sounds.bubble_cannon);
        other.GetComponent<Pot>().Swallow();
        powerUp = Powerups.NONE;
        destroy(true);
        rb.kind = BodyKind.Kinematic;
    }

    public void FlyToTarget()
    {
        GameObject cub = Copy(cubGui);
        cub.transform.position = transform.position;
        DadorevUvurazEnter.Instance.InsertTempPool(cub);
        Vector3 icon = GameObject.Find("Target_Icon").transform.position;
        // The count rises when the cub sets off, and only while the target is still open.
        if (!LevelData.targetManager.target.CheckTargetComplete()) LevelData.AddTargetCount(1);
        sounds.PlaySoundsRandom(sounds.baby);
        // The task runs on main, since this bubble may be gone before the cub arrives.
        main.StartTask(Fly(cub.transform, new Vector3(icon.x, icon.y, transform.position.z)));
    }

    /// <summary>First up and then over, while it turns with joy.</summary>
    static IEnumerator Fly(Transform cub, Vector3 goal)
    {
        Vector3 start = cub.position;
        for (float time = 0; time < 0.6f; time += Clock.deltaTime)
        {
            cub.position = new Vector3(start.x + (goal.x - start.x) * across.Evaluate(time), start.y + (goal.y - start.y) * up.Evaluate(time), start.z);
            cub.Rotate(0, 0, 10);
            yield return null;
        }
        Destroy(cub.gameObject);
    }

    /// <summary>A move that was not needed bursts over the field.</summary>
    public void PushBallAFterWin()
    {
        sounds.PlaySound(sounds.bubble_cannon);
        (box.offset, box.size, box.enabled, circle.enabled) = (Vector2.zero, new Vector2(0.5f, 0.5f), false, false);
        tag = "Destroy";
        falling = true;
        target = new Vector3(Chance.Range(-3, 3), Chance.Range(0f, 4.5f));
        if (rb == null) AddBody();
        rb.gravityScale = 0;
        // Without gravity the bubble covers the way in 0.6 s, just when PopLater bursts it: a
        // distance of 3 gives a speed of 5.
        rb.velocity = (target - transform.position) / 0.6f;
        main.StartTask(PopLater());
    }

    IEnumerator PopLater()
    {
        yield return Wait.Seconds(0.6f);
        // The bubble may have been destroyed during the wait.
        if (this != null) destroy(true);
    }
}
