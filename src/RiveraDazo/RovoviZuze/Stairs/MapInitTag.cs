/*
 * Gathers the navigation surfaces beneath it in Awake and builds them in Start; one added later is
 * not built.
 */
namespace RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>Makes the course walkable for computer heroes.</summary>
public class MapInitTag : Component
{
    NavigationSurface[] surfaces = [];

    public override void Awake() => surfaces = GetComponentsInChildren<NavigationSurface>();

    public override void Start()
    {
        foreach (NavigationSurface surface in surfaces) surface.Build();
    }
}
