/*
 * Keeps the OpenGL textures and meshes in step with the engine's own. Handle makes the device's
 * side on first use, compares versions and settings with what was last sent, lets the Upload for
 * that kind of picture send pixels, and has Tell pass on filters and edges. Mesh does the like for
 * meshes, and both Free methods undo the tie. Upload, Tell and Set work on whatever texture is
 * bound to the active unit, so their caller must bind it first.
 */
using Silk.NET.OpenGL;

namespace Engine;

sealed partial class GlDevice
{
    /// <summary>
    /// OpenGL 3.3 promises at least this many to a fragment shader.
    /// </summary>
    const int MostUnits = 16;

    /// <summary>Stands for the copy of a camera's depth, which has no pixels of its own to upload.</summary>
    sealed class DepthPicture : Texture
    {
        public override int width => 1;
        public override int height => 1;
    }

    /// <summary>
    /// OfferDepth gives it a device side that borrows the texture of depthCopy.
    /// </summary>
    readonly DepthPicture depthTexture = new() { smooth = false };
    GlTarget depthCopy, screen;

    /// <summary>
    /// Leaves its unit active. Write calls Handle in the argument, so uploads on the last unit are
    /// over before this binds.
    /// </summary>
    void Bind(int unit, uint texture)
    {
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(TextureTarget.Texture2D, texture);
    }

    /// <summary>
    /// Makes the device's side if there is none of this device, and lets it catch up with the mesh
    /// at each call.
    /// </summary>
    GlMesh Mesh(Mesh mesh)
    {
        if (mesh.device is not GlMesh made || made.device != this) mesh.device = made = new GlMesh(this);
        made.Update(mesh);
        return made;
    }

    /// <summary>The device's number of a texture, brought up to date.</summary>
    uint Handle(Texture texture)
    {
        // Comes first, because the device's side of a target is a TargetOnDevice and no GlTexture.
        if (texture is RenderTarget target) return Sampled(target);
        if (texture.device is not GlTexture made || made.device != this)
            texture.device = made = new GlTexture(this, gl.GenTexture());
        // The usual way out during drawing. Without told, a new texture whose settings happen to
        // match would never get them.
        if (made.version == texture.version && made.told && made.smooth == texture.smooth && made.repeated == texture.repeated) return made.handle;
        // There are no pixels to send, and the filters of the borrowed texture stay as they are.
        if (texture is DepthPicture) return made.handle;
        gl.ActiveTexture(TextureUnit.Texture0 + MostUnits - 1);
        gl.BindTexture(TextureTarget.Texture2D, made.handle);
        // When only smoothing or repeating has changed, the pixels are not sent again.
        if (made.version != texture.version)
        {
            if (texture is Picture picture) Upload(picture, made);
            else if (texture is AlphaPicture alpha) Upload(alpha, made);
            else if (texture is NumberPicture numbers)
                gl.TexImage2D<Vector4>(TextureTarget.Texture2D, 0, InternalFormat.Rgba32f, (uint)numbers.width, (uint)numbers.height, 0, PixelFormat.Rgba, PixelType.Float, numbers.raw);
            // Only after the upload, which takes a version below 0 as a sign that there is no
            // storage yet.
            made.version = texture.version;
        }
        (made.smooth, made.repeated, made.told) = (texture.smooth, texture.repeated, true);
        Tell(texture, made.mipMaps);
        return made.handle;
    }

    /// <summary>
    /// OpenGL's own default for shrinking expects mipmaps, and a texture without them would not be
    /// readable. So this filter must be set even for plain pictures; mipmaps are used only where
    /// they exist and the texture is smooth.
    /// </summary>
    void Tell(Texture texture, bool mipMaps)
    {
        GLEnum near = texture.smooth ? GLEnum.Linear : GLEnum.Nearest, edge = texture.repeated ? GLEnum.Repeat : GLEnum.ClampToEdge;
        Set(TextureParameterName.TextureMagFilter, near);
        Set(TextureParameterName.TextureMinFilter, mipMaps && texture.smooth ? GLEnum.LinearMipmapLinear : near);
        Set(TextureParameterName.TextureWrapS, edge);
        Set(TextureParameterName.TextureWrapT, edge);
    }

    void Set(TextureParameterName what, GLEnum value) => gl.TexParameter(TextureTarget.Texture2D, what, (int)value);

    void Upload(Picture picture, GlTexture made)
    {
        ReadOnlySpan<Color32> pixels = picture.ToShow();
        uint width = (uint)picture.width, height = (uint)picture.height;
        // Later uploads write into the storage made by the first, so the picture must keep its
        // size.
        if (made.version < 0) gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, width, height, 0, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        else gl.TexSubImage2D(TextureTarget.Texture2D, 0, 0, 0, width, height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        // Smaller versions for pictures from files; those that games write anew each frame would pay for them each frame.
        made.mipMaps = picture.isPacked;
        if (!made.mipMaps) return;
        // Made from the largest level, so the pixels must be there already.
        gl.GenerateMipmap(TextureTarget.Texture2D);
        // Prefers slightly larger versions: where level 2 would be taken, it is now 1.5, which
        // looks sharper.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureLodBias, -0.5f);
    }

    /// <summary>
    /// One byte for each pixel, read by shaders as white with that byte as alpha. After the first
    /// time only the changed rows are sent.
    /// </summary>
    void Upload(AlphaPicture picture, GlTexture made)
    {
        uint width = (uint)picture.width;
        if (made.version < 0)
        {
            // The rows lie without padding, which relies on the unpack alignment of 1 set in the
            // constructor.
            gl.TexImage2D<byte>(TextureTarget.Texture2D, 0, InternalFormat.R8, width, (uint)picture.height, 0, PixelFormat.Red, PixelType.UnsignedByte, picture.raw);
            Set(TextureParameterName.TextureSwizzleR, GLEnum.One);
            Set(TextureParameterName.TextureSwizzleG, GLEnum.One);
            Set(TextureParameterName.TextureSwizzleB, GLEnum.One);
            Set(TextureParameterName.TextureSwizzleA, GLEnum.Red);
        }
        else if (picture.lastChanged >= picture.firstChanged)
        {
            // Changed rows 3 to 5 of a picture 256 wide give 3 rows, starting at byte 768. The
            // range is then emptied by setting the last row below the first.
            int from = picture.firstChanged, rows = picture.lastChanged - from + 1;
            gl.TexSubImage2D<byte>(TextureTarget.Texture2D, 0, 0, from, width, (uint)rows, PixelFormat.Red, PixelType.UnsignedByte, picture.raw.AsSpan(from * picture.width));
        }
        (picture.firstChanged, picture.lastChanged) = (int.MaxValue, -1);
    }

    /// <summary>
    /// Sends the texture ahead of time, so that its first draw need not wait for it.
    /// </summary>
    public override void Prepare(Texture texture) => Handle(texture);

    public override void Free(Texture texture)
    {
        // Asks for OnDevice so that render targets are covered as well. What belongs to another
        // device is only let go, not released here.
        if (texture.device is OnDevice made && made.device == this) made.Free();
        texture.device = null;
    }

    public override void Free(Mesh mesh)
    {
        if (mesh.device is GlMesh made && made.device == this) made.Free();
        mesh.device = null;
    }
}
