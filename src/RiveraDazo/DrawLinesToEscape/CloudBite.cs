/*
 * Answers the touch of a collider tagged tag6, and of no other, with one sound and a brief punch
 * in scale.
 */
namespace DrawLinesToEscape;

/// <summary>A cloud that has swallowed a star grumbles.</summary>
public class CloudBite : Component
{
    public SoundClip clip;

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        if (collision.collider.tag != "tag6") return;
        GetComponent<SoundSource>().PlayOnce(clip, DrawLinesToEscapeEnter.effectVolume);
        transform.PunchScale(new Vector3(0.35f, 0.35f, 0), 0.5f);
    }
}
