/*
 * Copies a mesh's points and triangles into two device buffers that one vertex array ties
 * together. Update does nothing while the mesh's version is the one last uploaded; otherwise Room
 * renews each buffer's storage and the data is written in again. The kinds of value lie one after
 * the other, not interleaved, and Put moves a shared offset along them. The parts' triangles
 * follow each other in the second buffer, with their borders in starts.
 */
using Silk.NET.OpenGL;

namespace Engine;

/// <summary>A mesh in the device's memory.</summary>
sealed class GlMesh : OnDevice
{
    readonly GL gl;
    public readonly uint array;
    readonly uint points, corners;
    int version = -1, pointRoom, cornerRoom;

    /// <summary>Where each part begins among the corners, and after the last one the end.</summary>
    public int[] starts = [];

    public GlMesh(GlDevice device) : base(device)
    {
        gl = device.gl;
        array = gl.GenVertexArray();
        points = gl.GenBuffer();
        corners = gl.GenBuffer();
    }

    public unsafe void Update(Mesh mesh)
    {
        if (version == mesh.version) return;
        version = mesh.version;
        gl.BindVertexArray(array);
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, points);
        // The sum below must follow the same conditions as Put, or the writes would run past the
        // storage. Four points with normals and one set of coordinates take 48 + 48 + 64 = 160
        // bytes, at offsets 0, 48 and 96.
        int count = mesh.vertexCount;
        // Room for every kind of value that this mesh has, one after the other.
        int bytes = count * 12 + (mesh.rawNormals.Length >= count ? count * 12 : 0) + (mesh.rawTangents.Length >= count ? count * 16 : 0) + (mesh.rawColors.Length >= count ? count * 4 : 0);
        for (int set = 0; set < 4; set++) if (mesh.RawUVs(set).Length >= count) bytes += count * 16;
        pointRoom = Room(BufferTargetARB.ArrayBuffer, bytes, pointRoom);

        int at = 0;
        Put(0, mesh.rawVertices, count, 3, VertexAttribPointerType.Float, ref at);
        Put(1, mesh.rawNormals, count, 3, VertexAttribPointerType.Float, ref at);
        Put(2, mesh.rawTangents, count, 4, VertexAttribPointerType.Float, ref at);
        Put(3, mesh.rawColors, count, 4, VertexAttribPointerType.UnsignedByte, ref at);
        for (int set = 0; set < 4; set++) Put((uint)(4 + set), mesh.RawUVs(set), count, 4, VertexAttribPointerType.Float, ref at);

        // The vertex array bound above remembers this binding, so drawing needs only the array.
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, corners);
        if (starts.Length != mesh.partCount + 1) starts = new int[mesh.partCount + 1];
        // The first entry stays 0 from the array's creation. Parts of 6 and 12 corners give 0, 6,
        // 18.
        for (int part = 0; part < mesh.partCount; part++) starts[part + 1] = starts[part] + mesh.RawTriangles(part).Length;
        cornerRoom = Room(BufferTargetARB.ElementArrayBuffer, starts[^1] * 4, cornerRoom);
        for (int part = 0; part < mesh.partCount; part++)
            gl.BufferSubData(BufferTargetARB.ElementArrayBuffer, starts[part] * 4, mesh.RawTriangles(part));
    }

    // Asked anew each time: the device gives other memory and need not wait for drawings that still read the old one.
    unsafe int Room(BufferTargetARB kind, int bytes, int room)
    {
        // Shrinks only below a quarter: with room for 4000 bytes, 1000 keep it and 900 cut it to
        // 900.
        if (bytes > room || bytes < room / 4) room = bytes;
        gl.BufferData(kind, (nuint)Math.Max(room, 4), null, version == 0 ? BufferUsageARB.StaticDraw : BufferUsageARB.DynamicDraw);
        return room;
    }

    unsafe void Put<T>(uint place, ReadOnlySpan<T> values, int count, int size, VertexAttribPointerType type, ref int at) where T : unmanaged
    {
        if (values.Length < count || count == 0)
        {
            gl.DisableVertexAttribArray(place);
            return;
        }
        gl.BufferSubData(BufferTargetARB.ArrayBuffer, at, values[..count]);
        gl.EnableVertexAttribArray(place);
        // Takes its data from the buffer bound to ArrayBuffer at this moment. Colour bytes are
        // normalised, so 255 reaches the shader as 1.
        gl.VertexAttribPointer(place, size, type, type == VertexAttribPointerType.UnsignedByte, 0, (void*)at);
        at += count * sizeof(T);
    }

    protected override void Delete()
    {
        gl.DeleteVertexArray(array);
        gl.DeleteBuffer(points);
        gl.DeleteBuffer(corners);
    }
}
