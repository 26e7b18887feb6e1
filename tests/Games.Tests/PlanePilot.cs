using AirPlaneVaz;

namespace Games.Tests;

/// <summary>
/// Flies like a person who looks ahead: several times a second it chooses where nothing will be,
/// and prefers places below an enemy.
/// </summary>
/// <param name="corner">It stays there instead, whatever comes.</param>
/// <param name="sweeps">It goes from side to side instead, and looks at nothing; a way takes so many frames.</param>
sealed class PlanePilot(Vector2? corner = null, int sweeps = 0)
{
    /// <summary>Metres a frame that its finger can go.</summary>
    const float FingerSpeed = 0.07f;

    const int FramesToThink = 8;

    LevelEnter level;
    Vector2 finger = new(540, 460), goal;

    static Vector2 At(GameObject one) => one.transform.position;

    /// <summary>Drags the plane, which goes as far as the finger does.</summary>
    public Fingers Steer(int frame)
    {
        if (frame == 1) level = FindObject<LevelEnter>();
        else if (level._character != null)
        {
            Vector2 plane = At(level._character.gameObject);
            if (corner is { } place) goal = place;
            else if (sweeps > 0) goal = new Vector2(frame / sweeps % 2 == 0 ? 0.9f : 4.7f, 2.4f);
            else if (frame % FramesToThink == 2) Think(plane);
            finger += (Vector2.MoveTowards(plane, goal, FingerSpeed) - plane) * Screen.height / LevelEnter.Height;
        }
        return finger;
    }

    void Think(Vector2 plane)
    {
        var enemies = level.enemyRoot.GetComponentsInChildren<Enemy>();
        List<(Vector2 at, Vector2 speed, float size)> dangers =
        [
            .. level.itemRoot.GetComponentsInChildren<Bullet>().Where(b => b.tag == "tag6").Select(b => (At(b.gameObject), (Vector2)b.moveDirection * b.flySpeed / 60, 0.5f)),
            .. enemies.Select(e => (At(e.gameObject), (Vector2)e.moveDirection * e._moveSpeed / 60, e.tag == "tag10" ? 1.2f : 0.8f)),
        ];
        Vector2[] targets = [.. enemies.Select(e => At(e.gameObject)).Where(at => at.y > plane.y + 1)];
        Vector2[] gifts = [.. level.itemRoot.GetComponentsInChildren<DropItem>().Select(i => At(i.gameObject)).Where(at => at.y is > 0.5f and < 6)];
        goal = Places().MinBy(place => Danger(plane, place, dangers) + Wish(place, targets, gifts));
    }

    static IEnumerable<Vector2> Places()
    {
        for (float x = 0.6f; x < 5.1f; x += 0.2f)
            for (float y = 0.8f; y < 4; y += 0.4f) yield return new Vector2(x, y);
    }

    static float Danger(Vector2 plane, Vector2 place, List<(Vector2 at, Vector2 speed, float size)> dangers)
    {
        float danger = 0;
        for (int frame = 0; frame < 72; frame += 4)
        {
            Vector2 then = Vector2.MoveTowards(plane, place, FingerSpeed * frame);
            foreach ((Vector2 at, Vector2 speed, float size) in dangers)
            {
                float room = Vector2.Distance(then, at + speed * frame) - size;
                if (room < 0.3f) danger += room < 0 ? 30 : 3;
            }
        }
        return danger;
    }

    static float Wish(Vector2 place, Vector2[] targets, Vector2[] gifts) =>
        MathF.Abs(place.y - 1.8f) * 0.5f + targets.Select(at => MathF.Abs(at.x - place.x)).DefaultIfEmpty(MathF.Abs(place.x - 2.8f)).Min() + gifts.Select(at => Vector2.Distance(at, place) * 2).DefaultIfEmpty(0).Min();
}
