/// <summary>Writes one entity's transform from the scripts' tables.</summary>
struct EntityTransformJob : ITransformJob
{
    /// <summary>Entities that are not shown stand so far away on each axis.</summary>
    const float Away = 999999;

    public ScriptSlots positions, states, scales, hudWords;
    public HudView view;
    public bool cameraMoved;
    public int viewLevel;
    public float viewScale;

    /// <summary>
    /// Clearing Dirty is the last step, so a return before it leaves the flag set and the row is
    /// tried again in the next frame.
    /// </summary>
    public readonly void Run(int i, ref TransformPose pose)
    {
        if (!states.IsNumber(i)) return;
        ScriptSlots masks = states;
        uint state = states.Bits(i);
        bool isDirty = (state & EntityState.Dirty) != 0, isShown = (state & EntityState.InRange) != 0;
        // Rows that are not loaded, or are skipped, go straight to the last step: they lose Dirty
        // while their pose stays untouched.
        if ((state & (EntityState.Loaded | EntityState.Skipped)) == EntityState.Loaded)
        {
            if (!scales.IsNumber(i) || !positions.AreNumbers(3L * i, 3)) return;
            Vector3 place = positions.Point(i), away = new(Away, Away, Away);
            float scale = (float)scales[i];
            if ((state & EntityState.Hud) == 0)
            {
                if (!isDirty) return;
                pose.localScale = new Vector3(scale, scale, scale);
                // A hidden entity is shifted by Away, so x = 12 becomes 1000011. CullingJob sets
                // Dirty whenever InRange flips, which brings it back here.
                pose.localPosition = isShown ? place : place + away;
            }
            else
            {
                // Unlike the others, a HUD element depends on the camera too, so a clean row is
                // still redone when the camera has moved.
                if (!isDirty && !cameraMoved) return;
                if (!isShown)
                {
                    // Stays dirty: it is placed as soon as it is shown again.
                    if (pose.localPosition != away) pose.localPosition = away;
                    return;
                }
                // Without a number here the pose stays as it is, yet Dirty is still cleared below.
                if (hudWords.IsNumber(i)) Face(ref pose, place, scale, state, (ulong)hudWords[i]);
            }
        }
        if (isDirty) masks[i] = state & ~EntityState.Dirty;
    }

    readonly void Face(ref TransformPose pose, Vector3 place, float scale, uint state, ulong bits)
    {
        var word = new HudWord(bits);
        // Measured before the offset is added, so offset and size both rest on the entity's own
        // place.
        float height = view.HeightAt(place);
        if (viewLevel > 1) place += word.Offset(view, height, viewLevel, viewScale, (state & EntityState.FollowsParent) != 0);
        scale *= view.Scale(height, (state & EntityState.OnCanvas) != 0);
        if (word.scalesWithView) scale *= viewScale;
        pose.localPosition = place;
        pose.localScale = new Vector3(scale, scale, scale);
        pose.localRotation = view.rotation;
    }
}
