/*
 * Runs the OnRenderImage callbacks of a camera as a chain, in the order of its parts. The outer
 * Run collects the effects for one stage and notes the camera for PartOf; the inner one passes the
 * picture along through borrowed targets. Drawing counters, not the effects themselves, tell
 * whether a step wrote anything.
 */
namespace Engine;

/// <summary>Lets the components of a camera work on its picture, one after another.</summary>
static class ImageEffects
{
    /// <summary>
    /// Spare lists for reuse; a Run inside another Run takes its own, so the outer one isn't
    /// changed while it is walked.
    /// </summary>
    static readonly Stack<List<Component>> lists = new();

    /// <summary>Counts what was drawn over the whole screen.</summary>
    public static int screenDrawings;

    static Camera worked;

    /// <summary>The part of a target that the camera whose effects run now fills, or null for other targets.</summary>
    public static Rect? PartOf(RenderTarget target) =>
        worked is not null && ReferenceEquals(worked.targetTexture == null ? null : worked.targetTexture, target) ? worked.pixelRect : null;

    public static void Run(Camera camera, RenderTarget target, bool afterOpaque)
    {
        if (!camera.gameObject.Handles(Callback.OnRenderImage)) return;
        List<Component> effects = lists.TryPop(out List<Component> list) ? list : new();
        foreach (Component part in camera.gameObject.parts)
            if (part.isActiveAndEnabled && part.info.Has(Callback.OnRenderImage) && part.GetType().IsDefined(typeof(AfterOpaqueAttribute), true) == afterOpaque)
                effects.Add(part);
        // Put back afterwards, so that PartOf answers for the outer camera again when runs are
        // nested.
        Camera before = worked;
        worked = camera;
        if (effects.Count > 0) Run(effects, camera, target);
        worked = before;
        effects.Clear();
        lists.Push(effects);
    }

    static void Run(List<Component> effects, Camera camera, RenderTarget target)
    {
        TargetFormat format = target?.format ?? TargetFormat.Color;
        RenderTarget source = RenderTarget.Borrow(camera.pixelWidth, camera.pixelHeight, format);
        // The first effect reads a copy, since the target can't be trusted to stay unchanged while
        // the last effect draws into it.
        if (target is not null || Drawing.screenWanted) Drawing.device?.CopyPart(target, camera.pixelRect, source);
        // True while source is still the copy of what the target holds; then a last effect that
        // writes nothing needs no blit.
        bool arrived = true;
        for (int i = 0; i < effects.Count; i++)
        {
            bool last = i == effects.Count - 1;
            // The last effect draws straight into the target, where null means the screen, counted
            // by screenDrawings.
            RenderTarget next = last ? target : RenderTarget.Borrow(source.width, source.height, format);
            int before = next?.drawings ?? screenDrawings;
            Component effect = effects[i];
            PlayScope scope = PlayScope.current;
            PlayScope.current = effect.owner;
            // A failing effect is logged and the chain goes on; what it drew before failing still
            // counts as written.
            try { effect.OnRenderImage(source, next); }
            catch (Exception e) { Log.Exception(e, effect); }
            finally { PlayScope.current = scope; }
            bool wrote = (next?.drawings ?? screenDrawings) != before;
            // One that writes nothing passes its source on.
            if (last) { if (!wrote && !arrived) Drawing.Blit(source, target); }
            else if (!wrote) RenderTarget.GiveBack(next);
            else
            {
                // With effects A, B and C of which only A writes, A's result becomes the source,
                // B's target is given back, and after C the source is blitted to the target.
                RenderTarget.GiveBack(source);
                source = next;
                arrived = false;
            }
        }
        RenderTarget.GiveBack(source);
    }
}
