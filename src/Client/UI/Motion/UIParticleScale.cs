/// <summary>Shrinks the particle effects below it on screens that are narrower than 9:16.</summary>
[ScriptSlots]
public class UIParticleScale : Component
{
    [Serializable]
    public class ScaleData
    {
        public Transform transform;
        public Vector3 beginScale = Vector3.one;
    }

    const float FullAspect = 9f / 16;

    [NotStored] public List<ScaleData> scaleDatas = new();

    /// <summary>
    /// Reads the sizes before Start changes them, inactive effects included; effects added later
    /// keep their own size.
    /// </summary>
    public override void Awake()
    {
        foreach (ParticleSystem effect in GetComponentsInChildren<ParticleSystem>(true))
            scaleDatas.Add(new ScaleData { transform = effect.transform, beginScale = effect.transform.localScale });
    }

    public override void Start()
    {
        // Capped at 1, so wider screens keep the full size. A screen of 1080 x 2400 gives 0.45 /
        // 0.5625 = 0.8.
        float scale = MathF.Min(1, (float)Screen.width / Screen.height / FullAspect);
        foreach (ScaleData data in scaleDatas)
            if (data.transform != null) data.transform.localScale = data.beginScale * scale;
    }
}
