/*
 * Sizes and places the ground sprite from RoadSize once at Start; after a later change RefreshWay
 * must be called again.
 */
namespace CastleRaid;

/// <summary>The ground under the grass.</summary>
public class DrawThenArmyRoad : Component
{
    public SpriteRenderer roadSprite;
    public Vector2 RoadSize;

    public override void Start() => RefreshWay();

    public void RefreshWay()
    {
        roadSprite.size = new Vector2(RoadSize.x, RoadSize.y * 2);
        roadSprite.transform.localPosition = new Vector3(0, RoadSize.y / 2, 0);
    }
}
