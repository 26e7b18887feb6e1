using vuskDaroRavuve.Scripts;

namespace Games.Tests;

/// <summary>Mows as a person does: ahead as long as it pays, then wherever most stalks stand. Its hand shakes a little.</summary>
sealed class FarmHand
{
    static readonly Vector2 thumb = new(540, 420);

    /// <summary>Pixels from the middle of the stick; a little more than it needs.</summary>
    const float Pull = 170;

    /// <summary>Frames between two decisions.</summary>
    const int Thought = 8;

    float heading = 90;
    Vector2 way;

    public Vector2? Touch(int frame)
    {
        StepCtrl step = LevelManager.Instance.currentStep;
        if (step == null || !step.isGameStart) return null;
        if (frame % Thought == 0) way = Decide(step);
        return thumb + way * Pull;
    }

    Vector2 Decide(StepCtrl step)
    {
        Transform harvester = step.player.transform;
        Vector3 at = harvester.position, nose = harvester.forward;
        float wide = 1.15f * Math.Max(1, step.player.scaleBuff), now = MathF.Atan2(nose.z, nose.x) * 57.29578f, best = 0;
        var stalks = new List<Vector2>();
        foreach (Transform crop in step.crops) stalks.Add(new Vector2(crop.position.x - at.x, crop.position.z - at.z));
        if (stalks.Count == 0) return Vector2.zero;
        float wanted = heading;
        for (int i = 0; i < 36; i++)
        {
            float degrees = i * 10, radians = degrees / 57.29578f, turn = MathF.Abs(Maths.DeltaAngle(now, degrees));
            Vector2 ahead = new(MathF.Cos(radians), MathF.Sin(radians));
            float gain = 0;
            foreach (Vector2 stalk in stalks)
            {
                float along = Vector2.Dot(stalk, ahead), across = MathF.Abs(stalk.x * ahead.y - stalk.y * ahead.x);
                if (along > 0.5f && across < wide) gain += MathF.Exp(-along / 3);
            }
            gain *= 1 - turn / 260;
            if (Physics.Raycast(at + Vector3.up * 0.5f, new Vector3(ahead.x, 0, ahead.y), 2.2f, 1 << Layers.Number("L15"))) gain *= 0.2f;
            if (gain > best) (best, wanted) = (gain, degrees);
        }
        heading = wanted + Chance.Range(-6f, 6f);
        return new Vector2(MathF.Cos(heading / 57.29578f), MathF.Sin(heading / 57.29578f));
    }
}
