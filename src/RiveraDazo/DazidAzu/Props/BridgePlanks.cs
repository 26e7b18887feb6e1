namespace DazidAzu;

/// <summary>The planks of a bridge fall once it carries nobody any more.</summary>
public class BridgePlanks : Component
{
    /// <summary>Of the planks, above the middle of what carries.</summary>
    const float Level = 0.09f;

    public Transform planks;
    public SoundSource creak;

    BoxCollider carrier;
    float fallen, bent;
    bool isCreaking;

    public override void Awake() => carrier = GetComponent<BoxCollider>();

    /// <summary>Somebody is too heavy: they bend and rattle until they fall.</summary>
    public void Creak()
    {
        isCreaking = true;
        creak.Play();
    }

    void Bend()
    {
        bent += Clock.deltaTime;
        for (int i = 0; i < planks.childCount; i++)
        {
            Transform plank = planks.GetChild(i);
            float along = (i + 0.5f) / planks.childCount, rattle = MathF.Sin(bent * 38 + i * 2.4f);
            Vector3 place = plank.localPosition;
            plank.localPosition = new Vector3(place.x, Level - 0.5f * MathF.Min(bent, 1) * MathF.Sin(along * MathF.PI) + 0.05f * rattle, place.z);
            plank.localRotation = Rotation.Euler(0, 0, 3 * rattle);
        }
    }

    public override void Update()
    {
        if (isCreaking && !carrier.isTrigger) Bend();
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
