/*
 * Looks after the OpenGL side of render targets and of the screen, and does the work that concerns
 * whole pictures: clearing, drawing through a material, copying, reading back and showing the
 * result in the window. Target leads from a RenderTarget, or null for the screen, to a GlTarget
 * that is made when first asked for, and the other methods go through it. The screen is such a
 * target too, scaled by screenShare, and reaches the window only in Present. The field drawnOn
 * holds the target that drawing goes to, so that Sampled can bind it again. Methods that change
 * OpenGL states behind the back of Apply set states to null.
 */
using Silk.NET.OpenGL;

namespace Engine;

sealed partial class GlDevice
{
    /// <summary>
    /// Ties a GlTarget to the life of its RenderTarget; Delete passes the release on.
    /// </summary>
    sealed class TargetOnDevice(GlDevice device, GlTarget made) : OnDevice(device)
    {
        public readonly GlTarget made = made;
        /// <summary>
        /// The value of target.drawings when Sampled last renewed mipmaps and filters; -1 before
        /// the first time.
        /// </summary>
        public int told = -1;

        protected override void Delete() => made.Free();
    }

    /// <summary>
    /// Its corners are those of clip space, so with the identity matrix from Blit it covers the
    /// viewport exactly. Two clockwise triangles make the six corners that DrawFullScreen asks for.
    /// </summary>
    readonly Mesh sheet = new()
    {
        name = "whole picture",
        vertices = [new(-1, -1, 0), new(-1, 1, 0), new(1, 1, 0), new(1, -1, 0)],
        uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        triangles = [0, 1, 2, 0, 2, 3],
    };
    /// <summary>
    /// Set before drawing starts, since a texture used by that drawing may move the binding in
    /// Sampled.
    /// </summary>
    GlTarget drawnOn;
    /// <summary>
    /// Used again for each full-screen drawing, so nothing may hold on to it.
    /// </summary>
    readonly MaterialBlock sourceBlock = new();
    Material copying;

    static readonly int mainTexture = PropertyName.Id("_MainTex");

    /// <summary>The device's side of a target; null is the screen, which has as many pixels as the window shows.</summary>
    GlTarget Target(RenderTarget target)
    {
        if (target is null)
        {
            // A screen of 1280 by 720 with a share of 0.5 has 640 by 360 real pixels. At least one
            // is kept, however small the window.
            int width = Math.Max(1, (int)MathF.Round(Screen.width * screenShare)), height = Math.Max(1, (int)MathF.Round(Screen.height * screenShare));
            int samples = Samples(Quality.antiAliasing);
            // Another size or number of samples makes a new target, and the old picture is lost.
            if (screen is not null && screen.width == width && screen.height == height && screen.samples == samples) return screen;
            screen?.Free();
            return screen = NewTarget(width, height, TargetFormat.Color, samples);
        }
        // Size, format and samples are read only here, when the device's side is made.
        if (target.device is not TargetOnDevice on || on.device != this)
            target.device = on = new TargetOnDevice(this, NewTarget(target.width, target.height, target.format, Samples(target.antiAliasing)));
        return on.made;
    }

    /// <summary>As many for each pixel as are wanted and the device can do.</summary>
    int Samples(int wanted) => Math.Clamp(wanted, 1, mostSamples);

    /// <summary>
    /// New storage has no defined contents, hence the clearing. The new target stays bound, so
    /// callers bind the one they want afterwards.
    /// </summary>
    GlTarget NewTarget(int width, int height, TargetFormat format, int samples)
    {
        var made = new GlTarget(gl, width, height, format, samples);
        made.Bind();
        ClearAll(default);
        return made;
    }

    /// <summary>
    /// Gives the texture to read a target's picture from, with mipmaps and filters renewed if it
    /// was drawn to since the last time.
    /// </summary>
    uint Sampled(RenderTarget target)
    {
        GlTarget made = Target(target);
        var on = (TargetOnDevice)target.device;
        uint texture = made.ColorTexture(out bool moved);
        // Getting the texture may have bound another framebuffer, and the draw under way must
        // still reach its own.
        if (moved) drawnOn.Bind();
        if (on.told == target.drawings) return texture;
        on.told = target.drawings;
        // The last unit, number 15, is used for such work, so the textures on units 0 to 14 stay
        // where they are.
        gl.ActiveTexture(TextureUnit.Texture0 + MostUnits - 1);
        gl.BindTexture(TextureTarget.Texture2D, texture);
        if (target.mipMaps) gl.GenerateMipmap(TextureTarget.Texture2D);
        Tell(target, target.mipMaps);
        return texture;
    }

    /// <summary>
    /// Clears the whole bound target. OpenGL's clear obeys the scissor and the write masks, so a
    /// pass that had depth writing off would otherwise leave the old depth. The remembered states
    /// no longer hold after this and are forgotten.
    /// </summary>
    void ClearAll(Color color)
    {
        gl.Disable(EnableCap.ScissorTest);
        gl.DepthMask(true);
        gl.StencilMask(255);
        gl.ColorMask(true, true, true, true);
        gl.ClearColor(color.r, color.g, color.b, color.a);
        gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit | ClearBufferMask.StencilBufferBit);
        states = null;
    }

    public override void Clear(RenderTarget target, Color color)
    {
        Target(target).Bind();
        ClearAll(color);
    }

    /// <summary>
    /// Draws source over part of the destination with one pass of the material, or with all of them
    /// when pass is negative. Without a material it is a plain copy.
    /// </summary>
    public override void Blit(Texture source, RenderTarget destination, Rect part, Material material, int pass)
    {
        GlTarget to = Target(destination);
        (drawnOn = to).Bind();
        float share = destination is null ? screenShare : 1;
        // Edges are rounded, not widths, so neighbouring parts meet without a gap. With a share of
        // 0.5, a part from 3 to 6 covers 2 to 3, and the next one, from 6 on, starts at 3.
        int left = (int)MathF.Round(part.xMin * share), low = (int)MathF.Round(part.yMin * share);
        gl.Viewport(left, low, (uint)(MathF.Round(part.xMax * share) - left), (uint)(MathF.Round(part.yMax * share) - low));
        values.toClip = values.toCamera = Matrix.identity;
        values.size = new Vector4(to.width, to.height, 1f / to.width, 1f / to.height);
        values.time = new Vector4(Clock.timeSinceSceneLoaded, Clock.deltaTime, 0, 0);
        Upload(in values);
        DrawFullScreen(material ?? (copying ??= new Material("Copy")), source, pass);
    }

    /// <summary>
    /// Expects the target bound, the viewport set and the view values uploaded. Without a source
    /// and with all passes, as for a sky, the material's own depth test stays, so what is nearer is
    /// kept.
    /// </summary>
    void DrawFullScreen(Material material, Texture source, int onlyPass)
    {
        sourceBlock.Clear();
        if (source is not null) sourceBlock.SetTexture(mainTexture, source);
        GlMesh mesh = Mesh(sheet);
        gl.BindVertexArray(mesh.array);
        // Attributes 8 to 12 come from instances elsewhere. With their arrays off, OpenGL takes
        // the constant values of StandStill.
        for (uint i = 8; i < 13; i++) gl.DisableVertexAttribArray(i);
        StandStill(gl);
        states = null;
        Shader shader = Usable(material.usedShader);
        for (int i = 0; i < shader.passes.Count; i++)
        {
            if (onlyPass >= 0 && i != onlyPass) continue;
            PassStates how = shader.passes[i].states.For(material);
            // The picture beneath has a depth too, which must not stop a copy.
            if (source is not null || onlyPass >= 0) how.depthTest = 8;
            // The sheet must not leave its own depth behind, which could hide what is drawn later.
            how.depthWrite = false;
            how.cull = 0;
            if (Use(shader, shader.passes[i], material, source is null ? null : sourceBlock, how, false)) DrawCorners(0, 6, 1);
        }
        // Otherwise later calls on vertex arrays would change the sheet's.
        gl.BindVertexArray(0);
    }

    /// <summary>Values for meshes without instances: they stand where their points say, white and without lamps.</summary>
    public static void StandStill(GL gl)
    {
        // These three are the rows of an identity matrix without any shift.
        gl.VertexAttrib4(8, 1f, 0f, 0f, 0f);
        gl.VertexAttrib4(9, 0f, 1f, 0f, 0f);
        gl.VertexAttrib4(10, 0f, 0f, 1f, 0f);
        gl.VertexAttrib4(11, 1f, 1f, 1f, 1f);
        gl.VertexAttrib4(12, 255f, 255f, 255f, 255f);
    }

    /// <summary>
    /// Stretches part over the whole of to, which must be a real target: null works only for from.
    /// </summary>
    public override void CopyPart(RenderTarget from, Rect part, RenderTarget to)
    {
        // Both are looked up before either is bound, because making a new one changes the binding.
        GlTarget source = Target(from), target = Target(to);
        float share = from is null ? screenShare : 1;
        source.BindForReading();
        target.BindForCopying();
        // Copying between framebuffers obeys the scissor too.
        gl.Disable(EnableCap.ScissorTest);
        gl.BlitFramebuffer((int)(part.xMin * share), (int)(part.yMin * share), (int)(part.xMax * share), (int)(part.yMax * share),
            0, 0, target.width, target.height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);
        to.Drawn();
    }

    /// <summary>
    /// Rows come from the bottom up, as OpenGL counts them, with x and y from the lower left
    /// corner.
    /// </summary>
    public override unsafe Color32[] Read(RenderTarget target, int x, int y, int width, int height)
    {
        var found = new Color32[width * height];
        if (target is null && screenShare != 1)
        {
            // The screen has another number of real pixels: bring it to its own size first.
            RenderTarget whole = RenderTarget.Borrow(Screen.width, Screen.height);
            CopyPart(null, new Rect(0, 0, Screen.width, Screen.height), whole);
            // Calls itself just once more, since whole is not null.
            found = Read(whole, x, y, width, height);
            RenderTarget.GiveBack(whole);
            return found;
        }
        Target(target).BindForReading();
        FinishDrawing();
        fixed (Color32* at = found) gl.ReadPixels(x, y, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, at);
        return found;
    }

    /// <summary>Mesa's drivers, drawing beside the main thread, sometimes read the picture before the last one otherwise.</summary>
    void FinishDrawing() => gl.Finish();

    /// <summary>The screen as it was drawn, with its real pixels.</summary>
    public Picture ReadScreen()
    {
        GlTarget from = Target(null);
        var picture = new Picture(from.width, from.height) { name = "screen" };
        from.BindForReading();
        FinishDrawing();
        gl.ReadPixels(0, 0, (uint)from.width, (uint)from.height, PixelFormat.Rgba, PixelType.UnsignedByte, picture.raw);
        return picture;
    }

    /// <summary>Shows the screen's picture in the window, with bars where the window has another shape.</summary>
    public void Present(int windowWidth, int windowHeight, Rect shown, Color bars)
    {
        GlTarget from = Target(null);
        from.BindForReading();
        // Only the drawing side moves to the window, which is framebuffer 0; the screen stays
        // bound for reading.
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, 0);
        gl.Viewport(0, 0, (uint)windowWidth, (uint)windowHeight);
        // A clear pays no heed to the viewport, so the whole window takes the colour of the bars.
        // It also turns the scissor off, which would cut the copy below.
        ClearAll(bars);
        gl.BlitFramebuffer(0, 0, from.width, from.height, (int)shown.xMin, (int)shown.yMin, (int)shown.xMax, (int)shown.yMax,
            ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Linear);
    }
}
