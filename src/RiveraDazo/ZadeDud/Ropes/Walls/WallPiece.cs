namespace RiveraDazo.ZadeDud;

/// <summary>A picture of a wall.</summary>
/// <param name="type">The neighbours of its cells.</param>
/// <param name="height">0.2 for an edge between two channels, 1 for all others.</param>
/// <param name="width">In cells.</param>
/// <param name="order">Null leaves it to the template.</param>
public sealed record WallPiece(Vector2 place, string type, float height, int width, int? order)
{
    /// <summary>What the names of its pictures begin with.</summary>
    public string skin => PrMapTileSkin.Key(type, height, width);

    public GameObject Place(GameObject template, Transform parent)
    {
        GameObject piece = Copy(template, parent);
        piece.transform.SetPose(place, Rotation.identity);
        PrMapTileSkin look = piece.GetComponent<PrMapTileSkin>();
        look.UpdateSkin(type, height, width);
        if (order is { } above) look.render.sortingOrder = above;
        return piece;
    }
}
