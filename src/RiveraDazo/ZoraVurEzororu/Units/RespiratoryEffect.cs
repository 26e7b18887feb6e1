/*
 * Swings the scale of chosen axes between two bounds in the battle's own time, a tenth of speed
 * per second: 1.2 to 1 takes two seconds.
 */
namespace ZoraVurEzororu;

/// <summary>Lets its object swell and shrink.</summary>
public class RespiratoryEffect : Component
{
    public float miniScale = 1, bigScale = 1.2f, speed = 1;
    public bool bigging = true, isX, isY;

    public override void Start()
    {
        transform.localScale = Vector3.one * bigScale;
        bigging = true;
    }

    public override void Update()
    {
        float step = speed * Clock.deltaTime * GameManager.Instance.YTimeScale * 0.1f * (bigging ? 1 : -1);
        Vector3 scale = transform.localScale;
        if (isX) scale.x += step;
        if (isY) scale.y += step;
        // The first axis to arrive turns both round, and both are set to the exact bound, so they
        // stay in step.
        bool Reached(float value) => bigging ? value >= bigScale : value <= miniScale;
        if ((isX && Reached(scale.x)) || (isY && Reached(scale.y)))
        {
            float end = bigging ? bigScale : miniScale;
            if (isX) scale.x = end;
            if (isY) scale.y = end;
            bigging = !bigging;
        }
        transform.localScale = scale;
    }
}
