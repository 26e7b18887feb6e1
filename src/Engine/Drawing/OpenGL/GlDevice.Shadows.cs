using Silk.NET.OpenGL;

namespace Engine;

sealed partial class GlDevice
{
    Material shadowMaterial;
    GlTarget shadowMap;
    uint noShadow;

    /// <summary>The last frame with shadows. The map of a closed game may have 80 MB, and a second later nobody wants it back.</summary>
    int shadowedIn;

    void DrawShadows(DrawView view)
    {
        if (noShadow == 0) noShadow = ComparedDepth(new GlTarget(gl, 1, 1, TargetFormat.Single, 1));
        if (view.shadow is not { } shadow)
        {
            if (shadowMap is null || Clock.frameCount - shadowedIn < 60) return;
            shadowMap.Free();
            shadowMap = null;
            return;
        }
        shadowedIn = Clock.frameCount;
        int size = view.light.shadowResolution;
        if (shadowMap is null || shadowMap.width != size)
        {
            shadowMap?.Free();
            shadowMap = new GlTarget(gl, size, size, TargetFormat.Single, 1);
            ComparedDepth(shadowMap);
        }
        (drawnOn = shadowMap).Bind();
        gl.Viewport(0, 0, (uint)size, (uint)size);
        ClearAll(default);
        shadowMaterial ??= new Material("Shadow Map");
        // The hour counts: some things move by themselves.
        Describe(view);
        values.toClip = shadow.projection * shadow.worldToCamera;
        Upload(in values);
        for (int i = 0; i < shadow.count; i++) shadow.Shade(i, shadowMaterial);
        Draw(shadow, 0, shadow.count);
        values.toShadow = values.toClip;
        // One pixel of the map in metres: surfaces are asked that far off themselves.
        float pixel = 2 / (shadow.projection.m00 * size);
        values.shadowValues = new Vector4(1f / size, pixel * 1.5f + view.light.shadowBias * 0.2f, view.light.shadows == ShadowKind.Soft && Quality.softShadows ? 1 : 0, Quality.shadowDistance);
    }

    uint ComparedDepth(GlTarget target)
    {
        gl.BindTexture(TextureTarget.Texture2D, target.depth);
        Set(TextureParameterName.TextureCompareMode, GLEnum.CompareRefToTexture);
        Set(TextureParameterName.TextureCompareFunc, GLEnum.Lequal);
        Set(TextureParameterName.TextureMinFilter, GLEnum.Linear);
        Set(TextureParameterName.TextureMagFilter, GLEnum.Linear);
        return target.depth;
    }
}
