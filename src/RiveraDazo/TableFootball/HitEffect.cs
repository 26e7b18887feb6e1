/*
 * Shrinks a flash to nothing within fadeTimer, then switches it off, which marks it as free for
 * GameData.GenerateHitEffectAuto. InitScale must be set before the object is enabled, because
 * OnEnable applies it.
 */
namespace RiveraDazo.TableFootball;

/// <summary>A flash that shrinks and goes back to its pool.</summary>
public class HitEffect : Component
{
    public float fadeTimer = 0.1f;
    Vector3 initScale;
    float timer;

    public float InitScale
    {
        get => MathF.Min(initScale.x, initScale.y);
        set => initScale = new Vector3(value, value, 1);
    }

    public override void Awake() => initScale = transform.localScale;

    public override void OnEnable()
    {
        transform.localScale = initScale;
        timer = 0;
    }

    public override void Update()
    {
        // With 0.1 seconds to fade, 0.05 gives half the size.
        float k = Maths.Clamp01(timer / fadeTimer);
        transform.localScale = initScale * (1 - k);
        timer += Clock.deltaTime;
        if (k >= 1) gameObject.SetActive(false);
    }
}
