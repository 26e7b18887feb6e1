/// <summary>Copies where each transform stands in the world.</summary>
public unsafe struct TransformAccessMatrixJob : ITransformJob
{
    public Matrix* localToWorlds;

    public readonly void Run(int index, ref TransformPose pose) => localToWorlds[index] = pose.localToWorld;
}
