namespace DazidAzu;

/// <summary>The planks of a bridge fall once it carries nobody any more.</summary>
public class BridgePlanks : Component
{
    public Transform planks;

    BoxCollider carrier;
    float fallen;

    public override void Awake() => carrier = GetComponent<BoxCollider>();

    public override void Update()
    {
        if (!carrier.isTrigger || fallen > 5) return;
        fallen += Clock.deltaTime;
        for (int i = 0; i < planks.childCount; i++)
        {
            Transform plank = planks.GetChild(i);
            // Each begins a little later or sooner than the next.
            float time = fallen - i * 7 % 5 * 0.06f;
            if (time <= 0) continue;
            plank.localPosition += Vector3.down * (9.8f * time * Clock.deltaTime);
            plank.Rotate((i % 3 - 1) * 120 * Clock.deltaTime, 0, (i % 2 * 2 - 1) * 70 * Clock.deltaTime);
        }
    }
}
