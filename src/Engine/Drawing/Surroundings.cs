namespace Engine;

/// <summary>Light, fog and sky of the whole scene. A game's changes are taken back when it closes.</summary>
public static class Surroundings
{
    static State now = new();

    // Copied as a whole for the play scope.
    sealed record State
    {
        public bool fog;
        public FogKind fogKind = FogKind.ExponentialSquared;
        public Color fogColor = new(0.5f, 0.5f, 0.5f), ambientLight = new(0.212f, 0.227f, 0.259f);
        public float fogStart, fogEnd = 300, fogDensity = 0.01f, ambientIntensity = 1, reflectionIntensity = 1;
        public AmbientKind ambientKind;
        public Material sky;
        public Light sun;
        public IReadOnlyList<Lightmap> lightmaps = [];
        public bool lightmapsHaveDirections = true;
    }

    static void Change(State next) { if (PlayScope.MayWrite) now = next; }

    /// <summary>Fog lies on meshes, not on sprites and the interface.</summary>
    public static bool fog { get => now.fog; set => Change(now with { fog = value }); }
    public static FogKind fogKind { get => now.fogKind; set => Change(now with { fogKind = value }); }
    public static Color fogColor { get => now.fogColor; set => Change(now with { fogColor = value }); }

    /// <summary>Metres at which linear fog begins and hides everything.</summary>
    public static float fogStart { get => now.fogStart; set => Change(now with { fogStart = value }); }
    public static float fogEnd { get => now.fogEnd; set => Change(now with { fogEnd = value }); }
    public static float fogDensity { get => now.fogDensity; set => Change(now with { fogDensity = value }); }

    public static AmbientKind ambientKind { get => now.ambientKind; set => Change(now with { ambientKind = value }); }
    public static Color ambientLight { get => now.ambientLight; set => Change(now with { ambientLight = value }); }
    public static float ambientIntensity { get => now.ambientIntensity; set => Change(now with { ambientIntensity = value }); }

    /// <summary>The sky's share in shiny materials.</summary>
    public static float reflectionIntensity { get => now.reflectionIntensity; set => Change(now with { reflectionIntensity = value }); }

    /// <summary>Renderers name theirs by its place here.</summary>
    public static IReadOnlyList<Lightmap> lightmaps { get => now.lightmaps; set => Change(now with { lightmaps = value ?? [] }); }

    public static bool lightmapsHaveDirections { get => now.lightmapsHaveDirections; set => Change(now with { lightmapsHaveDirections = value }); }

    /// <summary>Null shows the built-in pale sky.</summary>
    public static Material sky { get => now.sky; set => Change(now with { sky = value }); }

    /// <summary>The light that counts as the sun; null leaves the choice to the engine.</summary>
    public static Light sun { get => now.sun; set => Change(now with { sun = value }); }

    internal static void Start()
    {
        now = new State();
        PlayScope.Setting("light, fog and sky", () => now, v => now = v);
    }
}
