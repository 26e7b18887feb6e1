namespace Engine;

/// <summary>Particles and trails in the frame, and the files and shared meshes of the art kit.</summary>
sealed class KitModule : EngineModule
{
    public override void Start(Host host)
    {
        AssetReader.Add(new MeshReader());
        AssetReader.Add(new MaterialReader());
        AssetReader.Add(new SpriteAtlasReader());
        foreach (string ending in (string[])[".png", ".jpg", ".jpeg"]) AssetReader.Add(new PictureReader(ending));
        Loop.On(FramePhase.Particles, FrameSteps.Run);
    }

    public override void Stop()
    {
        Shapes.Forget();
        StandIn.Forget();
        SpriteMaterials.Forget();
        FrameSteps.Forget();
    }
}
