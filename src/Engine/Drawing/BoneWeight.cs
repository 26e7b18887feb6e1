namespace Engine;

/// <summary>Which bones move a point of a mesh, and how much each.</summary>
[Serializable]
public struct BoneWeight
{
    public int bone0, bone1, bone2, bone3;
    public float weight0, weight1, weight2, weight3;

    public BoneWeight(int bone) : this() { bone0 = bone; weight0 = 1; }

    internal readonly int Bone(int i) => i switch { 0 => bone0, 1 => bone1, 2 => bone2, _ => bone3 };
    internal readonly float Share(int i) => i switch { 0 => weight0, 1 => weight1, 2 => weight2, _ => weight3 };
}
