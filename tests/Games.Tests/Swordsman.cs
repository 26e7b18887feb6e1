using SwordCutRun;

namespace Games.Tests;

/// <summary>
/// Plays the sword-cut run by looking ahead: leans the sword with the fruit that comes next, and away from all that costs. The
/// hand is as quick as a person's and misses a little.
/// </summary>
sealed class Swordsman(Random random)
{
    /// <summary>Degrees: as quick as the hand is in a frame, and as far as it misses.</summary>
    const float Quick = 5, Miss = 3;

    /// <summary>Degrees that it keeps away from what costs.</summary>
    const float Room = 10;

    /// <summary>Metres within which things count half.</summary>
    const float Sight = 2.5f;

    ItemCtrl[] items;
    Component[] bad;
    SceneMgr level;
    float lean, miss;

    /// <summary>Where a finger that went down in the middle leans the sword, in degrees to the right.</summary>
    public static Vector2 Finger(float lean) => new(540 + lean / 0.5f, 500);

    /// <summary>Where the finger is in this frame.</summary>
    public Fingers Touch(int frame)
    {
        if (frame < 10) return null;
        if (level != SceneMgr.Instance || items is null) Look();
        if (frame % 20 == 0) miss = (random.NextSingle() * 2 - 1) * Miss;
        lean += Math.Clamp(Best() + miss - lean, -Quick, Quick);
        return Finger(lean);
    }

    void Look()
    {
        level = SceneMgr.Instance;
        items = level.GetComponentsInChildren<ItemCtrl>();
        bad = [.. level.GetComponentsInChildren<ObstacleCtrl>(), .. level.GetComponentsInChildren<BroadsideTriggerCtrl>()];
    }

    float Best()
    {
        Vector3 pivot = GameMgr.Instance.playerCtrl.sword.position;
        var ahead = new List<(float middle, float wide, float worth)>();
        foreach (ItemCtrl item in items)
            if (!item.IsCut) Add(item.transform, item is BackItemCtrl back && back.isNeedTurn == back.isFront ? -3 : 1);
        foreach (Component thing in bad)
            if (thing.gameObject.activeInHierarchy) Add(thing.transform, -3);

        (float best, float most) = (lean, float.NegativeInfinity);
        for (float angle = -90; angle <= 90; angle += 3)
        {
            float worth = -Math.Abs(angle - lean) * 0.0002f;
            foreach ((float middle, float wide, float value) in ahead)
            {
                float off = Math.Abs(Maths.DeltaAngle(angle, middle)) / (value < 0 ? wide + Room : wide);
                if (off < 1) worth += value < 0 ? value : value * (1 - off);
            }
            if (worth > most) (best, most) = (angle, worth);
        }
        return best;

        // Between which angles the sword would meet it.
        void Add(Transform thing, float worth)
        {
            var box = thing.GetComponent<BoxCollider>();
            Vector3 way = thing.TransformPoint(box.center) - pivot;
            if (way.z is < -0.7f or > 14) return;
            (float middle, float wide) = (MathF.Atan2(way.x, way.y) * Maths.ToDegrees, 0);
            foreach (float x in new[] { -0.5f, 0.5f })
                foreach (float y in new[] { -0.5f, 0.5f })
                {
                    Vector3 corner = thing.TransformPoint(box.center + new Vector3(x * box.size.x, y * box.size.y, 0)) - pivot;
                    wide = MathF.Max(wide, Math.Abs(Maths.DeltaAngle(middle, MathF.Atan2(corner.x, corner.y) * Maths.ToDegrees)));
                }
            ahead.Add((middle, wide, worth * MathF.Pow(0.5f, MathF.Max(0, way.z) / Sight)));
        }
    }
}
