/*
 * Moves a gun up and down in Update and sets its size when it is worn or put back. Start measures
 * the place and scale that everything else is reckoned from, so ChoseRotateMode and
 * LocalScaleContinue need it to have run: before that, initialScaleVec is zero.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>A gun on its stand: it rises and sinks, and the one he wears is bigger.</summary>
public class GunMoveAni : Component
{
    static readonly Vector3 lying = new(-90, 0, 0);

    public Vector3 offsetVec, rotateVec, targetScaleVec, initialScaleVec, targetPos, initialPos;

    /// <summary>Of the one he wears.</summary>
    public float scaleMultiple;

    /// <summary>Seconds of half a swing, and of the present one.</summary>
    public float moveTime = 2, curTime;

    /// <summary>It goes up next.</summary>
    public bool isChange;
    public bool isRotate;
    public float corotinueTime, totalTime = 0.5f;

    public override void Start()
    {
        (offsetVec, rotateVec, scaleMultiple) = (new Vector3(0, 0.1f, 0), lying, 1.3f);
        // The plain size is twice the scale found here: a gun at scale 1 stands at 2, and at 2 *
        // 1.3 = 2.6 when worn.
        initialScaleVec = transform.localScale * 2;
        initialPos = transform.position;
        targetPos = initialPos + offsetVec;
        targetScaleVec = initialScaleVec * scaleMultiple;
        transform.localEulerAngles += rotateVec;
        transform.localScale = targetScaleVec;
    }

    public override void Update()
    {
        curTime += Clock.deltaTime;
        if (curTime >= moveTime)
        {
            // Start aims upwards with isChange false, so the first turn, after 2 seconds, sends
            // the gun down and the next one up again.
            curTime = 0;
            (targetPos, targetScaleVec) = isChange ? (initialPos + offsetVec, initialScaleVec * scaleMultiple) : (initialPos, initialScaleVec);
            isChange = !isChange;
        }
        // The fraction starts again at 0 with each new target, so the gun does not jump when it
        // turns.
        transform.position = Vector3.Lerp(transform.position, targetPos, curTime / moveTime);
    }

    /// <param name="isRotate">He wears it.</param>
    public void ChoseRotateMode(bool isRotate)
    {
        this.isRotate = isRotate;
        transform.localScale = isRotate ? initialScaleVec * scaleMultiple : initialScaleVec;
        if (!isRotate) transform.localEulerAngles = lying;
    }

    public IEnumerator LocalScaleContinue()
    {
        Vector3 full = initialScaleVec * scaleMultiple;
        for (corotinueTime = 0; corotinueTime < totalTime && transform.localScale.y < 0.95f * scaleMultiple;)
        {
            corotinueTime += Clock.deltaTime;
            transform.localScale = Vector3.Lerp(transform.localScale, full, Math.Clamp(corotinueTime / totalTime, 0, 1));
            yield return null;
        }
        // Time or size may end the loop short of the full scale, so it is set outright.
        transform.localScale = full;
    }
}
