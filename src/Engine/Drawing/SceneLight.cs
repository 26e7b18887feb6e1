namespace Engine;

/// <summary>The light of one picture: which sun counts, how bright the shade is, which lamps there are.</summary>
sealed class SceneLight
{
    /// <summary>Towards the sun, length 1.</summary>
    public Vector3 towardsSun;
    public Rotation sunRotation;
    public bool isSunPainted;
    public Color sun, sky, ground;
    public ShadowKind shadows;
    public float shadowStrength, shadowBias;
    public int shadowResolution;

    readonly List<Light> shining = new();

    /// <summary>Three for each lamp, as the shaders read them.</summary>
    public readonly List<Vector4> lamps = new();

    // Where nobody placed a light.
    static readonly Rotation standardSun = Rotation.Euler(50, -30, 0);

    /// <summary>With the sky's light on top, a white face towards a sun of intensity 1 is just white, and pale colours stay apart.</summary>
    const float Daylight = 0.66f;

    public void Find(Vector3 eye)
    {
        Light sunLight = Surroundings.sun != null && Surroundings.sun.isActiveAndEnabled ? Surroundings.sun : null;
        bool chosen = sunLight is not null;
        shining.Clear();
        foreach (Light light in Light.working)
            if (light.kind != LightKind.Directional) shining.Add(light);
            else if (!chosen && (sunLight is null || light.intensity > sunLight.intensity)) sunLight = light;

        bool standard = Light.working.Count == 0;
        sunRotation = sunLight is not null ? sunLight.transform.rotation : standardSun;
        isSunPainted = sunLight is not null && sunLight.baking.isPainted;
        towardsSun = -(sunRotation * Vector3.forward);
        sun = (sunLight is not null ? sunLight.color * sunLight.intensity : standard ? new Color(1, 0.96f, 0.88f) : Color.black) * Daylight;
        shadows = sunLight is not null ? sunLight.shadows : standard ? ShadowKind.Soft : ShadowKind.None;
        shadowStrength = sunLight is not null ? sunLight.shadowStrength : 0.8f;
        shadowBias = sunLight is not null ? sunLight.shadowBias : 0.05f;
        shadowResolution = sunLight is not null && sunLight.shadowResolution > 0 ? sunLight.shadowResolution : Quality.shadowResolution;
        FindAmbient();
        FindLamps(eye);
    }

    void FindAmbient()
    {
        if (Surroundings.ambientKind == AmbientKind.Color)
        {
            sky = ground = Surroundings.ambientLight;
            return;
        }
        Material shown = Surroundings.sky != null ? Surroundings.sky : Sky.standard;
        // The sky's colours without their strength: a blue sky must not make blue people.
        Color Pale(string name, float share) => Color.Lerp(Color.white, shown.HasProperty(name) ? shown.GetColor(name) : Color.gray, 0.45f) * share * Surroundings.ambientIntensity;
        sky = Pale("_SkyTint", 0.56f);
        ground = Pale("_GroundColor", 0.5f);
    }

    void FindLamps(Vector3 eye)
    {
        if (shining.Count > GlViewValues.MostLamps)
            shining.Sort((a, b) => (a.transform.position - eye).sqrMagnitude.CompareTo((b.transform.position - eye).sqrMagnitude));
        lamps.Clear();
        for (int i = 0; i < Math.Min(shining.Count, GlViewValues.MostLamps); i++)
        {
            Light lamp = shining[i];
            Vector3 at = lamp.transform.position, aim = lamp.transform.forward;
            Color c = lamp.color * lamp.intensity;
            lamps.Add(new Vector4(at.x, at.y, at.z, lamp.baking.isPainted ? -lamp.range : lamp.range));
            lamps.Add(new Vector4(c.r, c.g, c.b, lamp.kind == LightKind.Point ? 1 : 0));
            lamps.Add(new Vector4(aim.x, aim.y, aim.z, MathF.Cos(lamp.spotAngle / 2 * Maths.ToRadians)));
        }
    }

    /// <summary>The four lamps nearest to a place that reach it, one a byte; 255 is none.</summary>
    public uint Nearest(Vector3 place)
    {
        if (lamps.Count == 0) return uint.MaxValue;
        Span<int> best = [255, 255, 255, 255];
        Span<float> distance = [float.MaxValue, float.MaxValue, float.MaxValue, float.MaxValue];
        for (int i = 0; i < lamps.Count / 3; i++)
        {
            Vector4 lamp = lamps[i * 3];
            float way = (new Vector3(lamp.x, lamp.y, lamp.z) - place).magnitude;
            int at = 4;
            while (at > 0 && way < distance[at - 1]) at--;
            if (at == 4) continue;
            for (int k = 3; k > at; k--) (best[k], distance[k]) = (best[k - 1], distance[k - 1]);
            (best[at], distance[at]) = (i, way);
        }
        return (uint)(best[0] | best[1] << 8 | best[2] << 16 | best[3] << 24);
    }
}
