/*
 * Hides its child eyes until the room's winpar is active, which PropController sets once the thing
 * has turned into the answer. Update polls for that, then opens each eye and lets it blink once.
 */
namespace WexloShadowTrick;

/// <summary>The solved shadow opens its eyes and blinks. They are the children of this object.</summary>
public class ShadowFace : Component
{
    static LevelEnter room => WexloShadowTrickEnter.Instance.levelEnter;

    public override void Start()
    {
        Vector3 shadow = room.blackNode.position;
        // Follows the shadow in x and y but keeps its own depth.
        transform.position = new Vector3(shadow.x, shadow.y, transform.position.z);
        transform.localScale = room.blackNode.localScale;
        foreach (Transform eye in transform) eye.gameObject.SetActive(false);
    }

    public override void Update()
    {
        if (!room.winpar.activeSelf) return;
        // Stops further updates, so the eyes open only once.
        enabled = false;
        foreach (Transform eye in transform)
        {
            eye.gameObject.SetActive(true);
            // Read before the tween starts from 0. With 1 the height goes 0, 1, 0.1, 1.
            float open = eye.localScale.y;
            Tweens.Sequence()
                .Append(eye.TweenScaleAxis(1, open, 0.25f).From(0).Ease(Ease.BackOut))
                .Append(eye.TweenScaleAxis(1, open * 0.1f, 0.08f).Delay(0.3f))
                .Append(eye.TweenScaleAxis(1, open, 0.1f));
        }
    }
}
