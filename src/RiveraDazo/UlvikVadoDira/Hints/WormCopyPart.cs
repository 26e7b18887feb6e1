/*
 * Draws one ghost cell from recorded worm data: Sync takes over rotation, sprite and face offset
 * at once, while the position either jumps or glides there in 0.05 s. Awake creates the Glide, so
 * it must run before any gliding or stopping.
 */
using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>One cell of the ghost.</summary>
public class WormCopyPart : VorqMono
{
    public Transform rotator;
    public SpriteRenderer render;
    Glide glide;

    public override void Awake() => glide = new Glide(this);

    public void Sync(Worm.WormPartCopyData data, bool anim)
    {
        rotator.rotation = data.rotation;
        render.sprite = data.Sprite;
        render.transform.localPosition = data.faceLocalPostion;
        if (anim) RenderMoveTo(data.position, 0, 0.05f);
        else transform.position = data.position;
    }

    public void RenderMoveTo(Vector2 pos, float delay, float duration) => glide.To(rotator, pos, delay, duration);
    public void KillCo() => glide.Stop();
}
