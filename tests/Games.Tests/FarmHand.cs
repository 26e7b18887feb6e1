using vuskDaroRavuve.Scripts;

namespace Games.Tests;

/// <summary>Mows as a person does: ahead as long as it pays, then wherever most stalks stand, and around what stands in the way. Its hand shakes a little.</summary>
sealed class FarmHand
{
    static readonly Vector2 thumb = new(540, 420);

    /// <summary>Pixels from the middle of the stick; a little more than it needs.</summary>
    const float Pull = 170;

    /// <summary>Frames between two decisions.</summary>
    const int Thought = 8;

    /// <summary>Metres from the middle of the machine to its cutter: what lies nearer it cannot reach without driving on.</summary>
    const float Nose = 1;

    /// <summary>Its own: with the game's, the second field would grow otherwise when recorded input mows it.</summary>
    readonly Random shake = new(1);

    Vector2 way;

    /// <summary>On which side it goes around things, 1 or -1, and since when it has not moved.</summary>
    int side = 1, pushed;
    Vector3 before;

    public Vector2? Touch(int frame)
    {
        StepCtrl step = LevelManager.Instance.currentStep;
        // Between the fields the thumb stays where it is.
        if (step != null && step.isGameStart && frame % Thought == 0) way = Decide(step);
        return thumb + way * Pull;
    }

    static bool IsTrap(Crop crop) => crop.tag == Crop.SCARECROW_TAG || crop.tag == Crop.BUFF_TAG && crop.speedDown > 0;

    Vector2 Decide(StepCtrl step)
    {
        Transform harvester = step.player.transform;
        Vector3 at = harvester.position, nose = harvester.forward;
        List<Vector2> stalks = [.. step.crops.Select(c => From(at, c))];
        if (stalks.Count == 0) return Vector2.zero;
        (Vector2 at, bool isTrap)[] specials = [.. step.specials.Select(s => (From(at, s), IsTrap(s.GetComponent<Crop>())))];
        float wide = 1.15f * Math.Max(1, step.player.scaleBuff), now = MathF.Atan2(nose.z, nose.x) * Maths.ToDegrees, best = 0, wanted = 0;
        for (int degrees = 0; degrees < 360; degrees += 10)
        {
            Vector2 ahead = Way(degrees);
            float clear = Clear(at, ahead), gain = 0;
            // How much of the swath lies near: what is far counts less and less.
            float Near(Vector2 place, float more, float reach) =>
                Vector2.Dot(place, ahead) is var along && along > Nose && along < clear + 0.8f && MathF.Abs(place.x * ahead.y - place.y * ahead.x) < wide + more ? MathF.Exp(-along / reach) : 0;
            foreach (Vector2 stalk in stalks) gain += Near(stalk, 0, 3);
            foreach ((Vector2 place, bool isTrap) in specials)
            {
                float near = Near(place, 0.4f, 4);
                if (isTrap && near > 0.45f) gain *= 0.1f;
                else if (!isTrap) gain += 14 * near;
            }
            gain *= 1 - MathF.Abs(Maths.DeltaAngle(now, degrees)) / 260;
            if (gain > best) (best, wanted) = (gain, degrees);
        }
        pushed = Vector3.Distance(at, before) < 0.15f ? pushed + 1 : Math.Max(0, pushed - 1);
        before = at;
        if (best < 0.5f || pushed > 3)
        {
            Vector2[] reached = [.. stalks.Where(s => s.magnitude > 1.5f * Nose)];
            wanted = reached.Length == 0 ? now : Around(at, reached.MinBy(s => s.magnitude));
        }
        return Way(wanted + 12 * shake.NextSingle() - 6);
    }

    /// <summary>Towards the nearest stalk, along what stands in the way.</summary>
    float Around(Vector3 at, Vector2 stalk)
    {
        float straight = MathF.Atan2(stalk.y, stalk.x) * Maths.ToDegrees;
        if (pushed > 8) (side, pushed) = (-side, 4);
        for (int turn = pushed > 3 ? 60 : 0; turn <= 150; turn += 30)
            if (Clear(at, Way(straight + side * turn)) > Math.Min(2.4f, stalk.magnitude)) return straight + side * turn;
        return straight + 180;
    }

    /// <summary>Metres to the next rock or fence, for something as wide as the machine.</summary>
    static float Clear(Vector3 at, Vector2 ahead)
    {
        float clear = 9;
        foreach (float beside in new[] { -0.9f, 0, 0.9f })
            if (Physics.Raycast(at + new Vector3(-ahead.y * beside, 0.5f, ahead.x * beside), new Vector3(ahead.x, 0, ahead.y), out RayHit hit, 9, 1 << Layers.Number("L15")))
                clear = Math.Min(clear, hit.distance);
        return clear;
    }

    static Vector2 From(Vector3 at, Transform thing) => new(thing.position.x - at.x, thing.position.z - at.z);
    static Vector2 Way(float degrees) => new(MathF.Cos(degrees / Maths.ToDegrees), MathF.Sin(degrees / Maths.ToDegrees));
}
