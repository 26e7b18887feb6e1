/// <summary>The baked clips of a model.</summary>
public class GPUAnimConfiguration : DataAsset
{
    public string modelName = "";
    public AnimationInfo[] animationInfos = [];
    public MeshConfiguration[] meshConfigs = [];
}
