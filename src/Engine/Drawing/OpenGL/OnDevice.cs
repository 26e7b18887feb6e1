namespace Engine;

/// <summary>
/// Something in the device's memory. Owners that are destroyed free it at once; many are only forgotten, such as the meshes of
/// poses, decals and lines, and then it is freed once they were collected.
/// </summary>
abstract class OnDevice(GlDevice device)
{
    public readonly GlDevice device = device;

    // The device may be asked on the main thread only.
    ~OnDevice() => device.collected.Enqueue(this);

    public void Free()
    {
        GC.SuppressFinalize(this);
        Delete();
    }

    protected abstract void Delete();
}
