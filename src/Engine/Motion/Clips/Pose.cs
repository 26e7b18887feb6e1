/*
 * Blends clips in memory first and touches the object only at the end. A caller runs Mix for each
 * clip, lowest layer first, then Write once. Mix binds the clip's tracks to fields shared by path,
 * component and field name, which lets two clips blend on one value; it notes changed fields in
 * touched, which Write applies and empties.
 */
namespace Engine;

/// <summary>Mixes what several clips want of one object and writes each field once.</summary>
sealed class Pose(Transform root)
{
    readonly Dictionary<(string, string, string), PoseField> fields = new();
    readonly Dictionary<Clip, PoseField[]> bound = new();
    readonly List<PoseField> touched = new();
    readonly List<IClipTarget> written = new();

    PoseField[] Bind(Clip clip)
    {
        // A changed track count binds the clip anew; a track edited in place keeps its old binding
        // until Forget.
        if (bound.TryGetValue(clip, out PoseField[] found) && found.Length == clip.tracks.Count) return found;
        found = new PoseField[clip.tracks.Count];
        for (int i = 0; i < found.Length; i++)
        {
            ClipTrack track = clip.tracks[i];
            var key = (track.path, track.component, track.field);
            // A null is stored too, so a missing child is not searched for again until Forget.
            if (!fields.TryGetValue(key, out found[i])) fields[key] = found[i] = PoseField.Find(root, track);
        }
        return bound[clip] = found;
    }

    /// <summary>Children came, went or changed their names: look for them anew.</summary>
    public void Forget()
    {
        fields.Clear();
        bound.Clear();
        touched.Clear();
    }

    /// <summary>Lays a clip over what was mixed before; a weight of 1 covers it.</summary>
    public void Mix(Clip clip, float time, float weight)
    {
        if (weight <= 0) return;
        PoseField[] wanted = Bind(clip);
        for (int i = 0; i < wanted.Length; i++)
        {
            if (wanted[i] is not { } field) continue;
            ClipTrack track = clip.tracks[i];
            // Weight 0 means not yet mixed since the last Write, so a field enters the list only
            // once.
            if (field.weight == 0) touched.Add(field);
            if (field.setObject is not null)
            {
                // Pictures cannot be mixed: the stronger clip has its way.
                if (weight >= 0.5f || field.weight == 0) field.chosen = track.StepAt(time);
                field.weight = 1;
                continue;
            }
            float value = track.curve.Evaluate(time);
            // A first clip below full weight blends from what the object shows now: from 10
            // towards 20 at 0.25 gives 12.5.
            if (field.weight == 0 && weight < 1) { field.value = field.get(); field.weight = 1; }
            field.value = field.weight == 0 ? value
                : field.isAngle ? Maths.LerpAngle(field.value, value, weight)
                : field.value + (value - field.value) * weight;
            field.weight = 1;
        }
    }

    public void Write()
    {
        foreach (PoseField field in touched)
        {
            field.weight = 0;
            if (field.setObject is not null) field.setObject(field.chosen);
            else field.set(field.value);
            if (field.target is not null && !written.Contains(field.target)) written.Add(field.target);
        }
        touched.Clear();
        foreach (IClipTarget target in written) target.OnDidApplyAnimationProperties();
        written.Clear();
    }
}
