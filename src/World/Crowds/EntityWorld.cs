namespace GPUAnimationBaker.Engine;

/// <summary>
/// Holds animated units as plain data, so that jobs play them and units of one kind are drawn together. A unit that is made
/// while there is one lives in it; others look after themselves.
/// </summary>
[ClassOrder(1000)]
public sealed class EntityWorld : Component
{
    public static EntityWorld active { get; private set; }

    [NotStored] public readonly GpuAnimatorSystem gpuAnimatorSystem = new();
    [NotStored] public readonly SkinMeshSystem skinMeshSystem = new();

    public override void Awake() => active = this;

    public override void LateUpdate()
    {
        skinMeshSystem.Schedule(gpuAnimatorSystem, gpuAnimatorSystem.Schedule()).Complete();
        skinMeshSystem.Draw();
    }

    public override void OnDestroy()
    {
        skinMeshSystem.transformAccessChunk.Dispose();
        if (active == this) active = null;
    }
}
