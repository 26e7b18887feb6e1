/*
 * Builds a second view for a camera's picture, seen from the sun and holding what throws shadows
 * into it. LookFromSun lets FitShadow find a box in the sun's turned space, makes matrices and
 * planes from it, and CollectShadows fills the list. It reads the light and the arranged items of
 * the camera's view, so both must be ready before.
 */
namespace Engine;

public static partial class Drawing
{
    /// <summary>How far towards the sun things still throw shadows into the picture.</summary>
    const float ShadowReach = 100;

    /// <summary>What the sun sees of a picture, so that shadows can be drawn; null without shadows.</summary>
    static DrawView LookFromSun(DrawView view)
    {
        SceneLight light = view.light;
        if (!Quality.shadows || light.shadows == ShadowKind.None || light.shadowStrength <= 0 || view.opaqueCount == 0) return null;
        Rotation back = Rotation.Inverse(light.sunRotation);
        if (!FitShadow(view, back, out Bounds box)) return null;

        // Kept from frame to frame for its arrays; only view.shadow tells whether it counts now.
        DrawView shadow = view.shadowView ??= new DrawView();
        shadow.Clear();
        shadow.camera = view.camera;
        shadow.worldToCamera = Matrix.Scale(new Vector3(1, 1, -1)) * Matrix.Rotate(back);
        Vector3 min = box.min, max = box.max, size = box.size;
        // Only the side towards the sun moves, so that things outside the picture can still throw
        // shadows into it.
        min.z -= ShadowReach;
        Matrix p = default;
        // Maps the box to −1 to 1. With x from 2 to 6, m00 is 0.5 and m03 is −2, so 2 becomes −1
        // and 6 becomes 1. The z row is negative because worldToCamera has flipped z.
        p.m00 = 2 / size.x;
        p.m03 = -(max.x + min.x) / size.x;
        p.m11 = 2 / size.y;
        p.m13 = -(max.y + min.y) / size.y;
        p.m22 = -2 / (max.z - min.z);
        p.m23 = -(max.z + min.z) / (max.z - min.z);
        p.m33 = 1;
        shadow.projection = p;
        Camera.FillPlanes(p * shadow.worldToCamera, shadow.planes);
        // The camera's eye and direction, not the sun's, so that Draw meets the same viewer as for
        // the picture.
        DrawCollector into = shadow.collector;
        (into.camera, into.eye, into.view, into.parallel) = (view.camera, view.collector.eye, view.collector.view, view.collector.parallel);
        CollectShadows(shadow, view.layers);
        return shadow.count == 0 ? null : shadow;
    }

    /// <summary>The box, turned with the sun, around what is seen and near enough.</summary>
    static bool FitShadow(DrawView view, Rotation back, out Bounds box)
    {
        Camera camera = view.camera;
        // With near 0.3, a shadow distance of 50 and a distant far plane, the box ends at 50.3. A
        // negative near plane counts as 0 here.
        float near = camera.nearClipPlane, far = MathF.Min(camera.farClipPlane, MathF.Max(near, 0) + Quality.shadowDistance);
        Vector3 min = Vector3.one * float.MaxValue, max = -min, seenMin = min, seenMax = max;
        foreach (float distance in (ReadOnlySpan<float>)[near, far])
            for (int i = 0; i < 4; i++)
            {
                // i from 0 to 3 gives the corners (0,0), (1,0), (0,1) and (1,1); with both
                // distances that makes eight.
                Vector3 corner = back * camera.ViewportToWorldPoint(new Vector3(i & 1, i >> 1, distance));
                (min, max) = (Vector3.Min(min, corner), Vector3.Max(max, corner));
            }
        for (int i = 0; i < view.opaqueCount; i++)
        {
            Bounds whole = view[i].instances?.bounds ?? view[i].mesh.bounds;
            Bounds b = whole.Transformed(Matrix.Rotate(back) * view[i].placement);
            (seenMin, seenMax) = (Vector3.Min(seenMin, b.min), Vector3.Max(seenMax, b.max));
        }
        (min, max) = (Vector3.Max(min, seenMin), Vector3.Min(max, seenMax));
        box = Bounds.MinMax(min, max);
        box.Expand(0.5f);
        // Tests the box before it was expanded. Zero depth is allowed, as for a flat floor under
        // an upright sun, since expanding has given it some thickness.
        return max.x > min.x && max.y > min.y && max.z >= min.z;
    }

    static void CollectShadows(DrawView shadow, int layers)
    {
        DrawCollector into = shadow.collector;
        for (int i = 0; i < rendererCount; i++)
        {
            Renderer r = renderers[i];
            // seenIn is not stamped here, so throwing a shadow alone does not make a renderer
            // visible.
            if (r is null || r.shadowCasting == ShadowCasting.Off || (layers & 1 << r.holder.layer) == 0 || !r.ShownBy(shadow.camera) || !shadow.Sees(r.bounds)) continue;
            int first = into.count;
            try { r.Draw(into); }
            catch (Exception e) { Log.Exception(e, r); }
            // Sprites, glass and smoke throw none.
            int kept = first;
            // Moves the kept items together: if 5 of the items 4 to 6 is see-through, 6 moves to 5
            // and the count becomes 6.
            for (int k = first; k < into.count; k++)
                if (into.items[k].material.renderQueue <= Shader.LastOpaqueQueue) into.items[kept++] = into.items[k];
            into.count = kept;
        }
        CollectInstanceShadows(shadow, layers);
        if (shadow.order.Length < into.count) shadow.order = new int[into.items.Length];
        // Shadows are not sorted, but the view reads its items through "order", so it must be
        // filled.
        for (int i = 0; i < into.count; i++) shadow.order[i] = i;
        shadow.count = into.count;
    }
}
