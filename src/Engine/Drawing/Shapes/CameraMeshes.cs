namespace Engine;

/// <summary>One mesh for each camera, for things that turn towards who looks at them.</summary>
sealed class CameraMeshes
{
    readonly List<(Camera camera, LiveMesh mesh)> meshes = new();

    public LiveMesh For(Camera camera)
    {
        foreach ((Camera known, LiveMesh mesh) in meshes)
            if (ReferenceEquals(known, camera)) return mesh;
        meshes.RemoveAll(static m => m.camera is not null && m.camera == null);
        var made = new LiveMesh();
        meshes.Add((camera, made));
        return made;
    }
}
