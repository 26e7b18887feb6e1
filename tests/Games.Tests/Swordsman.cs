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

    /// <summary>Degrees from the middle of a thing within which the sword meets it.</summary>
    const float Near = 20;

    /// <summary>Metres within which things count half.</summary>
    const float Sight = 2.5f;

    ItemCtrl[] items;
    Component[] bad;
    SceneMgr level;
    float lean, miss;

    /// <summary>Where the finger is in this frame. Degrees count to the right.</summary>
    public Fingers Touch(int frame)
    {
        if (frame < 10) return null;
        if (level != SceneMgr.Instance || items is null) Look();
        if (frame % 20 == 0) miss = (random.NextSingle() * 2 - 1) * Miss;
        lean += Math.Clamp(Best() + miss - lean, -Quick, Quick);
        return new Vector2(540 + lean / 0.5f, 500);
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
        var ahead = new List<(float angle, float worth)>();
        foreach (ItemCtrl item in items)
            if (!item.IsCut) Add(item.transform, item is BackItemCtrl back && back.isNeedTurn == back.isFront ? -3 : 1);
        foreach (Component thing in bad) Add(thing.transform, -3);
        if (ahead.Count == 0) return lean;

        (float best, float most) = (lean, float.NegativeInfinity);
        for (float angle = -90; angle <= 90; angle += 3)
        {
            float worth = -Math.Abs(angle - lean) * 0.0002f;
            foreach ((float at, float value) in ahead)
            {
                float off = Math.Abs(Maths.DeltaAngle(angle, at));
                if (off < Near) worth += value < 0 ? value : value * (1 - off / Near);
            }
            if (worth > most) (best, most) = (angle, worth);
        }
        return best;

        void Add(Transform thing, float worth)
        {
            Vector3 middle = thing.TryGetComponent(out BoxCollider box) ? thing.TransformPoint(box.center) : thing.position;
            Vector3 way = middle - pivot;
            if (way.z is < -0.7f or > 14) return;
            ahead.Add((MathF.Atan2(way.x, way.y) * Maths.ToDegrees, worth * MathF.Pow(0.5f, MathF.Max(0, way.z) / Sight)));
        }
    }
}
