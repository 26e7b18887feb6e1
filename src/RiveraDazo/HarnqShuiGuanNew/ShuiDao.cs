namespace HarnqShuiGuanNew;

/// <summary>The water that one sees in a pipe: it spreads from the end through which it came. (The name says "channel".)</summary>
public class ShuiDao : Component
{
    const float Full = 0.95f, Trickle = 0.08f, Puddle = 0.6f;

    /// <summary>Metres a second; it runs out three times as slowly.</summary>
    public float Speed = 8;

    /// <summary>Always full, as in a spring.</summary>
    public bool bRoot;

    [NotStored] public float radius;
    [NotStored] public bool bOpen;

    /// <summary>From here it spreads.</summary>
    [NotStored] public Vector3 NowPos;

    Material material;

    public override void Start()
    {
        var renderer = GetComponent<MeshRenderer>();
        renderer.material = HarnqShuiGuanNewLevel.Instance.Water;
        // Read back, it is a copy of this pipe's own.
        material = renderer.material;
        NowPos = transform.position;
    }

    public override void Update()
    {
        radius += Clock.deltaTime * (bOpen ? Speed : -Speed / 3);
        material.SetFloat("_MidPosX", NowPos.x);
        material.SetFloat("_MidPosZ", NowPos.z);
        material.SetFloat("_Radius", bRoot ? 1 : radius);
    }

    public void OpenWater(Vector3 pos)
    {
        if (bOpen) return;
        (bOpen, NowPos, radius) = (true, pos, Trickle);
    }

    public void CloseWater()
    {
        if (!bOpen) return;
        (bOpen, NowPos, radius) = (false, transform.position, Puddle);
    }

    public bool GetEntirely() => bOpen && radius >= Full;
}
