namespace CastleRaid;

/// <summary>
/// Soldiers rise by themselves; this turns them left and right. They keep to the line that was dug, and whoever is held up feels his
/// way along the edge above him, to one side and then to the other, so that nobody stands below it for ever.
/// </summary>
public class Legs
{
    /// <summary>Pixels a second, and how quickly he gets there.</summary>
    public const float Speed = 170, Grip = 1400;

    /// <summary>Pixels by which he must get on, and seconds that he gives himself for it.</summary>
    const float Progress = 25, Patience = 0.8f;

    /// <summary>Pixels to the side that are none.</summary>
    const float Straight = 12;

    float highest = float.NegativeInfinity, idle, side;
    Vector2 turned;

    /// <returns>-1 for left, 1 for right, 0 for straight on.</returns>
    public float Side(Vector2 place, float foe, Trail trail, float seconds)
    {
        if (trail.isEmpty) return 0;
        if (place.y > highest + Progress) (highest, idle, side) = (place.y, 0, 0);
        idle += seconds;
        float way = trail.From(place).x;
        float wanted = MathF.Abs(way) < Straight ? 0 : MathF.Sign(way);
        if (idle < Patience) return side != 0 ? side : wanted;
        idle = 0;
        // He goes on as long as that leads anywhere.
        if (side == 0) side = wanted != 0 ? wanted : foe < place.x ? -1 : 1;
        else if (MathF.Abs(place.x - turned.x) < Progress) side = -side;
        turned = place;
        return side;
    }
}
