using KnifeKing;

namespace Games.Tests;

/// <summary>Looks where the knife will come down, and taps once more where that is no good place. Its hand is a little late.</summary>
/// <param name="looksUp">It waits below a press until that has gone up.</param>
/// <param name="late">By fewer frames than that.</param>
sealed class KnifeFlipper(int luck = 1, bool looksUp = true, int late = 4)
{
    /// <summary>Of the knife: how high its middle lies when it sticks, how far its tip is ahead, its speed forward, and how far it reaches around its middle.</summary>
    const float Lies = 1.4f, Ahead = 1.2f, Speed = 3.7f, Reach = 2.3f;

    readonly Random random = new(luck);
    readonly List<Bounds> tables = new(), spikes = new();
    Press[] presses = [];
    int still, due = -1, last;

    public Fingers Touch(int frame)
    {
        if (Knife.Ins == null) return null;
        if (tables.Count == 0) Look();
        // It may lean somewhere without lying still.
        if (due < 0 && (Wants() || frame > last + 110) && (!looksUp || !IsPressed())) due = frame + random.Next(late);
        if (due != frame) return null;
        (due, last, still) = (-1, frame, 0);
        return new Vector2(540, 700);
    }

    void Look()
    {
        foreach (ColliderThing thing in FindObjects<ColliderThing>())
            if (thing.thingType == ThingType.Ground) tables.Add(thing.GetComponent<Collider>().bounds);
        presses = [.. FindObjects<Press>()];
        foreach (Stab stab in FindObjects<Stab>())
            if (!stab.TryGetComponent(out Press _)) spikes.Add(stab.GetComponent<Collider>().bounds);
    }

    /// <summary>A tap now would lead the knife into a press.</summary>
    bool IsPressed()
    {
        Vector3 at = Knife.Ins.transform.position;
        foreach (Press press in presses)
        {
            Bounds now = press.GetComponent<Collider>().bounds;
            for (float t = 0; t < 1.2f; t += 0.05f)
                if (Math.Abs(at.z + Speed * t - now.center.z) < now.extents.z + Reach && High(at.y, 10, t) + Reach > now.min.y + press.HeightIn(t) - press.HeightIn(0)) return true;
        }
        return false;
    }

    static float High(float y, float up, float t) => y + up * t - (up > 0 ? 9.3f : 11) * t * t;

    bool Wants()
    {
        Vector3 at = Knife.Ins.transform.position, speed = Knife.Ins.GetComponent<Body>().velocity;
        if (speed.magnitude < 0.3f) return ++still > 6;
        still = 0;
        if (speed.y > -0.5f) return false;
        if (IsGood(Landing(at.y, at.z, speed.y, speed.z), at.z)) return false;
        // From here it would come down well; or it is high time.
        float? next = Landing(at.y, at.z, 10, Speed);
        float below = tables.Where(t => t.max.z > at.z - 2 && t.min.z < at.z + 6).Select(t => t.max.y).DefaultIfEmpty(0).Max();
        bool isFree = !spikes.Exists(s => s.min.y > at.y && s.max.z > at.z - 1 && s.min.z < at.z + 5 && at.y + 4.7f > s.min.y);
        return at.y < below + 1.9f || IsGood(next, at.z) && isFree && at.y < below + 3;
    }

    /// <summary>Where the knife comes down on a table. Null: it falls past all of them.</summary>
    float? Landing(float y, float z, float up, float forward)
    {
        for (float t = 0; t < 3; t += 0.01f)
        {
            float high = High(y, up, t), tip = z + forward * t + Ahead;
            foreach (Bounds table in tables)
                if (tip > table.min.z && tip < table.max.z && high < table.max.y + Lies && high > table.max.y - 0.6f) return z + forward * t;
        }
        return null;
    }

    bool IsGood(float? place, float from) => place is { } landing
        && tables.Exists(t => t.min.z < landing + Ahead - 0.3f && t.max.z > landing + Ahead + 0.3f)
        && !spikes.Exists(s => s.max.z > landing - 0.9f && s.min.z < landing + Ahead + 0.5f && s.min.y < 6 && s.max.z > from);
}
