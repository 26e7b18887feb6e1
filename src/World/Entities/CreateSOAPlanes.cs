/// <summary>Packs planes four by four and frees them.</summary>
public struct CreateSOAPlanes : IJob, IDisposable
{
    public NativeArray<Plane> planes;
    public NativeArray<PlanePacket4> planePacket4;

    public readonly void Run()
    {
        // Six planes fill two packets: 0 to 3, then 4 and 5, as Math.Min ends the last slice at
        // planes.length.
        for (int i = 0; i < planePacket4.length; i++) planePacket4[i] = new PlanePacket4(planes.span[(i * 4)..Math.Min(i * 4 + 4, planes.length)]);
    }

    public readonly void Dispose() => planes.Dispose();
}
