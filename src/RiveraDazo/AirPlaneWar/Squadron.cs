namespace AirPlaneVaz;

/// <summary>On an enemy that does not come alone: the others are like him and fly as he does.</summary>
public class Squadron : Component
{
    /// <summary>Metres that a plane keeps from the edge of the field. Whoever has no place there stays at home.</summary>
    const float Edge = 0.45f;

    public GameObject wingman;

    /// <summary>In metres from their leader; x counts towards the middle of the field.</summary>
    public List<Vector2> places;

    public override void Start()
    {
        var leader = GetComponent<Enemy>();
        float inward = transform.position.x > LevelEnter.Width / 2 ? -1 : 1;
        foreach (Vector2 place in places)
        {
            Vector3 at = transform.position + new Vector3(place.x * inward, place.y, 0);
            if (at.x is > Edge and < LevelEnter.Width - Edge) leader.Lead(Copy(wingman, at, transform.rotation, transform.parent).GetComponent<Enemy>());
        }
    }
}
