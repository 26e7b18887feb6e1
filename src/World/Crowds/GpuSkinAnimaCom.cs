/// <summary>Plays a clip for one copy of a skinned model; <see cref="GpuSkinDrawManager"/> draws it.</summary>
public class GpuSkinAnimaCom : Component
{
    const float FadeStep = 0.1f;

    public GPUAnimConfiguration gpuAnimConfig;
    public int animaIdx;
    [NotStored] public SkinnedMeshRenderer[] renderers = [];

    /// <summary>For the shader: the frame that fades, the present one, how much the first still counts.</summary>
    [NotStored] public Vector4 frameData;
    [NotStored] public AnimationInfo curClip;

    /// <summary>Frames a second.</summary>
    public float speed = 30;
    [NotStored] public float weight, lastFrameIndex, curFrameIndex;

    public Matrix matrix => Matrix.Pose(transform.position, transform.rotation, transform.localScale);

    public void Init(GameObject prefab) => renderers = prefab.GetComponentsInChildren<SkinnedMeshRenderer>(true);

    public void InitAnima() => SetAnimaData(gpuAnimConfig.animationInfos[animaIdx]);

    /// <summary>Fades from the present frame into another clip.</summary>
    public void SetAnimaData(AnimationInfo clip)
    {
        curClip = clip;
        weight = 1;
        (lastFrameIndex, curFrameIndex) = (curFrameIndex, clip.start);
    }

    public override void Update()
    {
        if (curClip is null) return;
        if (weight > 0) weight = MathF.Max(weight - FadeStep, 0);
        curFrameIndex += Clock.deltaTime * speed;
        if (curFrameIndex > curClip.start + curClip.frameCount) SetAnimaData(curClip);
        frameData = new Vector4(lastFrameIndex, curFrameIndex, weight, 0);
    }
}
