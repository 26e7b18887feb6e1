namespace Engine;

/// <summary>A texture in the device's memory, with what was last told about it.</summary>
sealed class GlTexture(GlDevice device, uint handle) : OnDevice(device)
{
    public readonly uint handle = handle;
    public int version = -1;
    public bool smooth, repeated, mipMaps, told;

    protected override void Delete() => device.gl.DeleteTexture(handle);
}
