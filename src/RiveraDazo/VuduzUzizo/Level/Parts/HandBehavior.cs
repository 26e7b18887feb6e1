/*
 * While isMoving is set, Update glides the hand to its target; on arrival it fades out, and with
 * isLoop it jumps back, fades in and sets off again. Whoever sends it away clears isMoving and
 * switches its object off.
 */
using System.Collections;

namespace vuskVuduzUzizo.Scripts;

/// <summary>The hand that shows what to do: it glides to its target and fades, and perhaps begins anew.</summary>
public class HandBehavior : Component
{
    public Transform targetPos;
    public bool isLoop, isMoving;

    /// <summary>Metres a second.</summary>
    public float moveSpeed = 2;

    Vector3 moveDir, startPos;
    SpriteRenderer mRenderer;

    public override void Awake()
    {
        (startPos, mRenderer) = (transform.position, GetComponent<SpriteRenderer>());
        // Without a target the hand may exist, but isMoving must then stay false, as MoveTo needs
        // one.
        if (targetPos != null) moveDir = targetPos.position - startPos;
    }

    public override void Update()
    {
        if (isMoving && MoveTo() <= 0.01f) OnTarget();
    }

    /// <returns>How far it is still; 0 on arrival.</returns>
    public float MoveTo()
    {
        Vector3 goal = targetPos.position;
        moveDir = (goal - transform.position).normalized;
        Vector3 next = transform.position + moveDir * (Clock.deltaTime * moveSpeed);
        float rest = (goal - next).magnitude;
        // The last half metre is jumped, so a step that goes a little too far does not make it
        // swing around the goal.
        transform.position = rest <= 0.5f ? goal : next;
        return rest <= 0.5f ? 0 : rest;
    }

    public void OnTarget()
    {
        // Cleared first, or Update would start another fade with each frame.
        isMoving = false;
        StartTask(Shade());
    }

    public void Reset()
    {
        transform.position = startPos;
        StartTask(IvShade());
    }

    public IEnumerator Shade()
    {
        // Ten equal steps from whatever alpha it has, so about a second.
        float step = mRenderer.color.a / 10;
        while (mRenderer.color.a >= 0.01f)
        {
            mRenderer.color.a -= step;
            yield return Wait.Seconds(0.1f);
        }
        if (isLoop) Reset();
    }

    public IEnumerator IvShade()
    {
        while (mRenderer.color.a <= 1)
        {
            mRenderer.color.a += 0.1f;
            yield return Wait.Seconds(0.1f);
        }
        // It sets off only once it is fully visible.
        isMoving = true;
    }
}
