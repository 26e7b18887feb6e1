namespace CastleRaid;

/// <summary>Something that lies in the way.</summary>
public class DrawThenArmyRoadBlock : Component
{
    public Vector2 pos;

    public void Refresh() => transform.localPosition = pos;
}
