/// <summary>Tells shaders how the bones of a mesh lie in a baked picture.</summary>
public static class GpuSkinHelper
{
    /// <summary>The shader has room for so many copies and bones.</summary>
    public const int MostCopies = 500;
    const int MostBones = 250;

    static readonly int _frameDataId = PropertyName.Id("frameData"), _BoneIndexesId = PropertyName.Id("boneIndexes"), _BoneMatrixsId0 = PropertyName.Id("boneMatrixs0"),
        _BoneMatrixsId1 = PropertyName.Id("boneMatrixs1"), _BoneMatrixsId2 = PropertyName.Id("boneMatrixs2"), _AnimTexId = PropertyName.Id("_AnimTex");

    public static void SetBlockData(MaterialBlock block, Transform[] skeletons, SkinnedMeshRenderer renderer, Texture animaTex)
    {
        block.SetTexture(_AnimTexId, animaTex);
        block.SetFloatArray(_BoneIndexesId, [.. GetBoneIdxs(skeletons, renderer)]);
        block.SetVectorArray(_BoneMatrixsId0, [.. GetBoneMatrixes(renderer, 0)]);
        block.SetVectorArray(_BoneMatrixsId1, [.. GetBoneMatrixes(renderer, 1)]);
        block.SetVectorArray(_BoneMatrixsId2, [.. GetBoneMatrixes(renderer, 2)]);
    }

    /// <summary>Fills up to <see cref="MostCopies"/> with zeros.</summary>
    public static void SetBlockFrameData(MaterialBlock block, List<Vector4> frameDatas)
    {
        var all = new Vector4[MostCopies];
        frameDatas.CopyTo(all);
        block.SetVectorArray(_frameDataId, all);
    }

    /// <summary>For each bone of the mesh its place in the skeleton; -1 where it is missing.</summary>
    public static List<float> GetBoneIdxs(Transform[] skeletons, SkinnedMeshRenderer renderer)
    {
        var found = new List<float>();
        if (skeletons is null || skeletons.Length == 0)
        {
            Log.Error("skeletons is null");
            return found;
        }
        foreach (Transform bone in renderer.bones)
        {
            int index = Array.FindIndex(skeletons, s => s.name == bone.name);
            if (index < 0) Log.Error("未找到骨骼：" + bone.name);
            found.Add(index);
        }
        return found;
    }

    /// <summary>One row of every bind pose.</summary>
    public static List<Vector4> GetBoneMatrixes(SkinnedMeshRenderer renderer, int index)
    {
        Matrix[] poses = renderer.sharedMesh.bindPoses;
        if (poses.Length > MostBones) Log.Error(string.Format("{0} : 数据将超出寄存器限制,请处理 : {1}", renderer.name, poses.Length));
        return [.. poses.Select(pose => pose.GetRow(index))];
    }
}
