using RiveraDazo.TinyFish;

namespace Games.Tests;

/// <summary>Steers a fish with a finger that is a little off: towards the nearest meal, and around everybody who is worth more.</summary>
public sealed class FishEater
{
    static readonly Vector2 rest = new(540, 700);

    readonly Random shaking = new(3);
    Vector2 aim = Vector2.right, slip;

    public Fingers Touch(int frame)
    {
        // He looks five times a second.
        MainFish own = frame % 12 == 1 ? Objects.FindObjects<MainFish>().FirstOrDefault() : null;
        if (own != null)
        {
            aim = Choose(own);
            slip = new Vector2(shaking.Next(-30, 30), shaking.Next(-30, 30));
        }
        return frame < 3 ? null : rest + aim * 160 + slip;
    }

    static Vector2 Choose(MainFish own)
    {
        Vector2 at = own.transform.position;
        var way = Vector2.zero;
        float best = float.MaxValue;
        var flight = Vector2.zero;
        foreach (FishArmature fish in FishControll.Instance.fishArmatures)
        {
            Vector2 place = fish.transform.position, apart = place - at;
            if (fish.fishEntity.initValue > own.fishEntity.currentValue)
            {
                // Where it will be in half a second, and how far its jaws reach.
                apart.x += fish.moveSpeed * 0.05f;
                var reach = new Vector2(fish.size.x + 1.4f, fish.size.y + 1.2f);
                float near = MathF.Max(MathF.Abs(apart.x) / reach.x, MathF.Abs(apart.y) / reach.y);
                if (near < 1) flight -= new Vector2(apart.x * 0.4f, apart.y == 0 ? 1 : apart.y).normalized * (1.5f - near);
                continue;
            }
            float far = apart.magnitude - MathF.Min(fish.fishEntity.initValue, 20) * 0.15f;
            if (far >= best || MathF.Abs(place.x) > 10 || place.y > 7.6f || place.y < -11.5f) continue;
            (best, way) = (far, apart);
        }
        if (flight == Vector2.zero) return way.normalized;
        // Not into a corner.
        if (MathF.Abs(at.x) > 7) flight.x -= at.x * 0.15f;
        if (at.y is > 5 or < -8) flight.y -= (at.y + 1.5f) * 0.15f;
        return (flight + way.normalized * 0.3f).normalized;
    }
}
