namespace AttackHole;

/// <summary>Gives the level its own ground and air.</summary>
public class Look : Component
{
    /// <summary>Tiles in two tones and the edge between them.</summary>
    public Color tile, second, edge;
    public Color air;

    /// <summary>Metres from the eye at which the air begins to hide things, and at which it does.</summary>
    const float Clear = 70, Hidden = 250;

    public override void Start()
    {
        GameManager game = GameManager.Getinstance;
        Material ground = game.ring._meshFilter.material;
        ground.SetColor("_Color", tile);
        ground.SetColor("_Second", second);
        ground.SetColor("_Edge", edge);
        (Surroundings.fog, Surroundings.fogKind, Surroundings.fogColor, Surroundings.fogStart, Surroundings.fogEnd) = (true, FogKind.Linear, air, Clear, Hidden);
        game.cameraChange._camera.backgroundColor = air;
    }
}
