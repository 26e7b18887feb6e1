/*
 * Shortens a rope by lowering its restLength frame by frame, which Rope starts in its free effect
 * and watches to learn when that effect is over.
 */
using System.Collections;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Reels a rope in.</summary>
public class RopeLengthController : Component
{
    /// <summary>Metres a second.</summary>
    public float speed = 4;
    public RopeBody rope;
    float originLength;

    public override void Start() => originLength = rope.restLength;

    /// <summary>
    /// Rope waits until restLength is no more than its endLength, so a length above that would keep
    /// it waiting.
    /// </summary>
    public void ShortenRope(float length = 0)
    {
        Log.Info("ShortenRope");
        ZivaraRurizuGame.instance.PlaySound(RopeSound.chainfinish);
        StartTask(Shorten(length));
    }

    IEnumerator Shorten(float length)
    {
        while (rope != null)
        {
            // At speed 4 a frame of 0.02 seconds takes off 0.08; Max stops it exactly at length,
            // so the next test ends the task.
            rope.restLength = MathF.Max(length, rope.restLength - speed * Clock.deltaTime);
            if (rope.restLength <= length) yield break;
            yield return Wait.FrameEnd;
        }
    }

    public void ResetLength()
    {
        rope.Lay();
        rope.restLength = originLength;
    }
}
