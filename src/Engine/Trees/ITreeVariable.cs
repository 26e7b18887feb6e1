namespace Engine;

/// <summary>A <see cref="TreeVariable{T}"/> of any kind.</summary>
interface ITreeVariable
{
    void Join(BehaviourTree tree);
}
