/*
 * Draws what one camera sees, in two halves with room between them for other drawing. DrawOpaque
 * does the shadows, the clearing and the first opaqueCount entries, and offers a copy of the depth
 * if the camera wants one; DrawRest adds the sky and the remaining entries. Both go through Begin,
 * which binds the target, sets the viewport and sends values to the shaders. DrawShadows has to
 * run before Begin, because it binds its own target and overwrites values with the light's view.
 */
using Silk.NET.OpenGL;

namespace Engine;

sealed partial class GlDevice
{
    static readonly int depthPicture = PropertyName.Id("_CameraDepthTexture"), depthRange = PropertyName.Id("_CameraDepthRange");

    /// <summary>
    /// Kept between calls: Describe does not touch toShadow and shadowValues, so what DrawShadows
    /// left there lasts through both halves.
    /// </summary>
    GlViewValues values;

    /// <summary>
    /// Lost objects are released here, because OpenGL may only be called where its context is
    /// current.
    /// </summary>
    public override void DrawOpaque(DrawView view)
    {
        while (collected.TryDequeue(out OnDevice lost)) lost.Free();
        DrawShadows(view);
        Begin(view);
        ClearWhere(view);
        Draw(view, 0, view.opaqueCount);
        // At this point the depth holds the opaque things only.
        if (view.camera is { } camera && camera.depthTextureMode != DepthTexture.None) OfferDepth(view);
    }

    public override void DrawRest(DrawView view)
    {
        // Image effects and other cameras may have drawn in between.
        Begin(view);
        // After the opaque things, whose depth keeps the sky off them, and before the rest, which
        // is drawn over it.
        if (view.sky is not null) DrawFullScreen(view.sky, null, -1);
        Draw(view, view.opaqueCount, view.count);
    }

    void Begin(DrawView view)
    {
        (drawnOn = Target(view.target)).Bind();
        float share = view.target is null ? screenShare : 1;
        Rect p = view.pixels;
        int left = (int)MathF.Round(p.xMin * share), low = (int)MathF.Round(p.yMin * share);
        // In real pixels, with rounded edges so that neighbouring views meet. ClearWhere uses the
        // same area.
        area = (left, low, (int)MathF.Round(p.xMax * share) - left, (int)MathF.Round(p.yMax * share) - low);
        clipShare = share;
        gl.Viewport(area.x, area.y, (uint)area.width, (uint)area.height);
        Describe(view);
        Upload(in values);
    }

    /// <summary>
    /// Sends the struct byte for byte to binding point 0, so its fields must lie just as the
    /// shaders' block expects them.
    /// </summary>
    unsafe void Upload(in GlViewValues values)
    {
        gl.BindBufferBase(BufferTargetARB.UniformBuffer, 0, viewBuffer);
        fixed (GlViewValues* at = &values) gl.BufferData(BufferTargetARB.UniformBuffer, (nuint)sizeof(GlViewValues), at, BufferUsageARB.StreamDraw);
    }

    /// <summary>
    /// Only fills values; nothing reaches the shaders before Upload.
    /// </summary>
    void Describe(DrawView view)
    {
        DrawCollector from = view.collector;
        values.toClip = view.projection * view.worldToCamera;
        values.toCamera = view.worldToCamera;
        values.eye = new Vector4(from.eye.x, from.eye.y, from.eye.z, from.parallel ? 1 : 0);
        values.gaze = from.view;
        // Parallel lines of sight would all meet one point of the sky; it is shown as a camera of 60 degrees sees it.
        Matrix c = view.worldToCamera;
        // Half the height and width of the view at distance 1. For a perspective, 1 / m11 is the
        // tangent of half the angle; 0.577 is that of 30 degrees. With 1280 by 720 pixels the
        // parallel side is 0.577 * 1280 / 720, about 1.026.
        float up = from.parallel ? 0.577f : 1 / view.projection.m11, side = from.parallel ? up * view.pixels.width / view.pixels.height : 1 / view.projection.m00;
        // The first two rows of worldToCamera are the camera's right and up in the world; scaled,
        // they reach from the middle of the picture to its edge.
        values.skyRight = new Vector3(c.m00, c.m01, c.m02) * side;
        values.skyUp = new Vector3(c.m10, c.m11, c.m12) * up;
        values.size = new Vector4(view.pixels.width, view.pixels.height, 1 / view.pixels.width, 1 / view.pixels.height);
        values.time = new Vector4(Clock.timeSinceSceneLoaded, Clock.deltaTime, 0, 0);
        SceneLight light = view.light;
        values.sunDirection = light.towardsSun;
        // Set after the whole vector, which would overwrite it. Zero turns shadows off, whatever
        // older shadow values are still there.
        values.sunDirection.w = view.shadow is null ? 0 : light.shadowStrength;
        values.sunColor = light.sun;
        values.skyLight = light.sky;
        values.groundLight = light.ground;
        values.shine = new Vector4(Surroundings.reflectionIntensity, light.isSunPainted ? 1 : 0, 0, 0);
        values.fogColor = Surroundings.fogColor;
        // Zero means no fog, otherwise it is the number of the kind.
        values.fogColor.w = Surroundings.fog ? (int)Surroundings.fogKind : 0;
        values.fogValues = new Vector4(Surroundings.fogStart, Surroundings.fogEnd, Surroundings.fogDensity, 0);
        int i = 0;
        // There must not be more lamps than values.lamps has room for.
        foreach (Vector4 v in light.lamps) values.lamps[i++] = v;
    }

    public override void Clear(DrawView view)
    {
        // Also sets the area that ClearWhere needs.
        Begin(view);
        ClearWhere(view);
    }

    void ClearWhere(DrawView view)
    {
        if (view.clear == CameraClear.Nothing) return;
        // A clear ignores the viewport, so only the scissor keeps it from wiping the views beside
        // this one.
        gl.Enable(EnableCap.ScissorTest);
        gl.Scissor(area.x, area.y, (uint)area.width, (uint)area.height);
        gl.DepthMask(true);
        gl.StencilMask(255);
        gl.ColorMask(true, true, true, true);
        ClearBufferMask what = ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit;
        // Also under a sky, which may not cover what an own projection shows.
        if (view.clear != CameraClear.Depth) what |= ClearBufferMask.ColorBufferBit;
        Color c = view.background;
        gl.ClearColor(c.r, c.g, c.b, c.a);
        gl.Clear(what);
        gl.Disable(EnableCap.ScissorTest);
        // Masks and scissor were changed directly, so the remembered states no longer hold.
        states = null;
    }

    /// <summary>
    /// Copies the target's depth and makes it known to all shaders through the globals, since a
    /// pass cannot well read the depth it is drawing on.
    /// </summary>
    void OfferDepth(DrawView view)
    {
        GlTarget from = Target(view.target);
        if (depthCopy is null || depthCopy.width != from.width || depthCopy.height != from.height)
        {
            depthCopy?.Free();
            depthCopy = new GlTarget(gl, from.width, from.height, TargetFormat.Single, 1);
            var lent = new GlTexture(this, depthCopy.depth) { told = true };
            // The texture belongs to depthCopy, which frees it. The wrapper must not release it a
            // second time when it is collected.
            GC.SuppressFinalize(lent);
            depthTexture.device = lent;
        }
        from.CopyDepth(depthCopy);
        // Drawing goes on here, whichever framebuffer the copy has left bound.
        from.Bind();
        Shader.global.SetTexture(depthPicture, depthTexture);
        Camera camera = view.camera;
        Shader.global.SetVector(depthRange, new Vector4(camera.nearClipPlane, camera.farClipPlane, camera.orthographic ? 1 : 0, 0));
    }
}
