namespace Engine;

/// <summary>A texture in the device's memory, with what was last told about it.</summary>
sealed class GlTexture
{
    public GlDevice device;
    public uint handle;
    public int version = -1;
    public bool smooth, repeated, mipMaps, told;
}
