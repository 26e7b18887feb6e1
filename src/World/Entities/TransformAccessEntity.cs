/// <summary>Names a transform of a <see cref="TransformAccessChunk"/>, also after others have left.</summary>
public readonly record struct TransformAccessEntity(int Index, int Version)
{
    public override int GetHashCode() => Index;
}
