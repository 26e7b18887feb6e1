namespace Engine;

/// <summary>What the picture may cost. Where a processor does the drawing, smooth edges and shadows start switched off.</summary>
public static class Quality
{
    static State now = new();

    sealed record State
    {
        public int level = 2, antiAliasing = 4, shadowResolution = 2048;
        public bool shadows = true;
        public float shadowDistance = 50;
        public int shadowCascades = 1;
        public bool softShadows = true;
        public int shaderDetail = 300, graphicsTier = 3, bonesPerPoint = 4, pixelLights = 4;
    }

    static void Change(State next) { if (PlayScope.MayWrite) now = next; }

    /// <summary>0 low, 1 middle, 2 high. Setting it changes the values below.</summary>
    public static int level
    {
        get => now.level;
        set => Change(now with { level = value, antiAliasing = value <= 0 ? 0 : 4, shadows = value > 0, shadowResolution = value <= 1 ? 1024 : 2048 });
    }

    /// <summary>Samples a pixel of the screen: 0, 2, 4 or 8.</summary>
    public static int antiAliasing { get => now.antiAliasing; set => Change(now with { antiAliasing = value }); }
    public static bool shadows { get => now.shadows; set => Change(now with { shadows = value }); }
    public static int shadowResolution { get => now.shadowResolution; set => Change(now with { shadowResolution = value }); }

    /// <summary>Metres from the camera within which things throw shadows.</summary>
    public static float shadowDistance { get => now.shadowDistance; set => Change(now with { shadowDistance = value }); }

    /// <summary>Kept for callers that set it; there is one shadow picture.</summary>
    public static int shadowCascades { get => now.shadowCascades; set => Change(now with { shadowCascades = value }); }

    public static bool softShadows { get => now.softShadows; set => Change(now with { softShadows = value }); }

    // Kept for callers that set them: what they would save costs a desktop nothing.
    public static int shaderDetail { get => now.shaderDetail; set => Change(now with { shaderDetail = value }); }
    public static int graphicsTier { get => now.graphicsTier; set => Change(now with { graphicsTier = value }); }
    public static int bonesPerPoint { get => now.bonesPerPoint; set => Change(now with { bonesPerPoint = value }); }
    public static int pixelLights { get => now.pixelLights; set => Change(now with { pixelLights = value }); }

    internal static void Start(bool software)
    {
        now = new State();
        if (software) now = now with { antiAliasing = 0, shadows = false };
        PlayScope.Setting("picture quality", () => now, v => now = v);
    }
}
