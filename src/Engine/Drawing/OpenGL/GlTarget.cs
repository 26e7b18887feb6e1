/*
 * Keeps a colour and a depth texture in one framebuffer and, from two samples up, a second
 * framebuffer of multisampled buffers to draw into. Shaders cannot sample those buffers, so Gather
 * first blends them into the colour texture. Bind sets the flag scattered, and ColorTexture and
 * BindForReading gather only while it is set, so repeated reads cost one copy. Gathering and
 * copying change the framebuffer bindings and turn the scissor test off; callers must bind and
 * enable anew what they need.
 */
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A picture that can be drawn into, with depth and stencil, and with more samples a pixel when asked.</summary>
sealed class GlTarget
{
    readonly GL gl;
    readonly uint color, frame, smoothColor, smoothDepth, smoothFrame;
    public readonly uint depth;
    public readonly int width, height, samples;

    /// <summary>Drawn with several samples since they were last put together.</summary>
    bool scattered;

    public GlTarget(GL gl, int width, int height, TargetFormat format, int samples)
    {
        (this.gl, this.width, this.height, this.samples) = (gl, width, height, samples);
        (InternalFormat inner, PixelFormat outer, PixelType type) = format switch
        {
            TargetFormat.Single => (InternalFormat.R8, PixelFormat.Red, PixelType.UnsignedByte),
            TargetFormat.Half => (InternalFormat.Rgba16f, PixelFormat.Rgba, PixelType.HalfFloat),
            TargetFormat.Float => (InternalFormat.Rgba32f, PixelFormat.Rgba, PixelType.Float),
            _ => (InternalFormat.Rgba8, PixelFormat.Rgba, PixelType.UnsignedByte),
        };
        // Texture and Buffer read the size and sample count from the fields, so those are set
        // before this.
        color = Texture(inner, outer, type);
        depth = Texture(InternalFormat.Depth24Stencil8, PixelFormat.DepthStencil, PixelType.UnsignedInt248);
        frame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, frame);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, color, 0);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthStencilAttachment, TextureTarget.Texture2D, depth, 0);
        // Below two samples the smooth handles stay 0, and the other methods test samples before
        // they use them.
        if (samples < 2) return;
        smoothColor = Buffer(inner);
        smoothDepth = Buffer(InternalFormat.Depth24Stencil8);
        smoothFrame = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, smoothFrame);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, RenderbufferTarget.Renderbuffer, smoothColor);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, FramebufferAttachment.DepthStencilAttachment, RenderbufferTarget.Renderbuffer, smoothDepth);
    }

    unsafe uint Texture(InternalFormat inner, PixelFormat outer, PixelType type)
    {
        uint made = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, made);
        // The null pointer only reserves storage; the contents are undefined until something is
        // drawn, cleared or copied in.
        gl.TexImage2D(TextureTarget.Texture2D, 0, inner, (uint)width, (uint)height, 0, outer, type, null);
        // The default filter expects mip maps. This texture has only level 0 and would count as
        // incomplete with it.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)GLEnum.Nearest);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)GLEnum.Nearest);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)GLEnum.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)GLEnum.ClampToEdge);
        return made;
    }

    uint Buffer(InternalFormat format)
    {
        uint made = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, made);
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, (uint)samples, format, (uint)width, (uint)height);
        return made;
    }

    public void Bind()
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, samples > 1 ? smoothFrame : frame);
        // Set at binding, not at drawing: from here on the samples are taken to be newer than the
        // texture.
        scattered = samples > 1;
    }

    /// <summary>
    /// Puts together the colour only; the depth texture of a target with several samples is filled
    /// by CopyDepth from another target, not here.
    /// </summary>
    void Gather()
    {
        if (!scattered) return;
        scattered = false;
        Copy(smoothFrame, frame, ClearBufferMask.ColorBufferBit);
    }

    void Copy(uint from, uint to, ClearBufferMask what)
    {
        // The scissor test clips blits too, so a rectangle left on would let only a part through.
        gl.Disable(EnableCap.ScissorTest);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, to);
        // Both rectangles have the same size, as OpenGL demands when samples are resolved, and
        // depth may be copied with Nearest only.
        gl.BlitFramebuffer(0, 0, width, height, 0, 0, width, height, what, BlitFramebufferFilter.Nearest);
    }

    /// <summary>The finished picture, for sampling.</summary>
    /// <param name="moved">Whether another target is bound now.</param>
    public uint ColorTexture(out bool moved)
    {
        // Must be read before Gather, which clears the flag. When true, the plain framebuffer is
        // now bound for reading and drawing.
        moved = scattered;
        Gather();
        return color;
    }

    /// <summary>Copies the depth so far into another target of the same size, whose <see cref="depth"/> shaders may read.</summary>
    public void CopyDepth(GlTarget to) => Copy(samples > 1 ? smoothFrame : frame, to.frame, ClearBufferMask.DepthBufferBit);

    /// <summary>The finished picture as the source of copies.</summary>
    public void BindForReading()
    {
        // Gathering comes first, since it binds the multisampled framebuffer for reading.
        Gather();
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, frame);
    }

    /// <summary>As the end of a plain copy, which cannot go into several samples.</summary>
    public void BindForCopying()
    {
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, frame);
        // Without this, the next Gather would put the older samples over the picture copied in.
        scattered = false;
    }

    public void Free()
    {
        gl.DeleteFramebuffer(frame);
        gl.DeleteTexture(color);
        gl.DeleteTexture(depth);
        // With fewer than two samples the multisampled set was never made.
        if (samples < 2) return;
        gl.DeleteFramebuffer(smoothFrame);
        gl.DeleteRenderbuffer(smoothColor);
        gl.DeleteRenderbuffer(smoothDepth);
    }
}
