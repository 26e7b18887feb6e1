namespace Engine;

/// <summary>Particles and trails in the frame, and the files and shared meshes of the art kit.</summary>
sealed class KitModule : EngineModule
{
    public override void Start(Host host)
    {
        AssetReader.Add(new MeshReader());
    }

    public override void Stop()
    {
        Shapes.Forget();
    }
}
