namespace InstancedVAT;

/// <summary>A name for a clip.</summary>
[Serializable]
public class StateInfoV2
{
    /// <summary>The number of the name; see <see cref="Animator.Hash"/>.</summary>
    public int stateNameHash;
    public string stateName = "";
    public int clipIndex;
}
