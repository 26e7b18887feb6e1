namespace Engine;

/// <summary>
/// Makes ground walkable. It takes the solid colliders without a dynamic body on its layers, or the meshes marked with a
/// <see cref="NavigationSource"/>. All surfaces of a scene join into one mesh, built with the settings of the one asked.
/// </summary>
public sealed class NavigationSurface : Component
{
    public LayerMask layers = Physics.DefaultLayers;

    /// <summary>Only marked meshes instead of colliders.</summary>
    public bool markedOnly;

    public float radius = 0.5f;
    public float height = 2;

    /// <summary>The highest step that is climbed.</summary>
    public float step = 0.4f;

    /// <summary>The steepest slope that is climbed, in degrees.</summary>
    public float slope = 45;

    /// <summary>The box in which ground is looked for; a size of 0 takes everything.</summary>
    public Vector3 center, size;

    /// <summary>Builds before the first frame in which it is enabled.</summary>
    public bool buildOnStart;

    internal WalkSettings settings => new() { radius = radius, height = height, step = step, slope = slope };
    internal Bounds? limits => size == Vector3.zero ? null : new Bounds(transform.position + center, size);

    /// <summary>Builds the mesh inside this call.</summary>
    public void Build() => Navigation.Build(this);

    /// <summary>Builds on another thread. The new mesh takes the old one's place between two frames.</summary>
    public EngineRequest BuildInBackground() => Navigation.BuildInBackground(this);

    public override void OnEnable() => Navigation.surfaces.Add(this);

    public override void Start()
    {
        if (buildOnStart) Build();
    }

    public override void OnDisable()
    {
        Navigation.surfaces.Remove(this);
        Navigation.SurfaceLeft();
    }
}
