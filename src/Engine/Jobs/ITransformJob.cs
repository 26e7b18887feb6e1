namespace Engine;

/// <summary>Work on the poses of a <see cref="TransformArray"/>. Else like <see cref="IJob"/>.</summary>
public interface ITransformJob
{
    /// <param name="index">The place in the array.</param>
    /// <param name="pose">What is written here reaches the transform before it is drawn or read.</param>
    void Run(int index, ref TransformPose pose);
}
