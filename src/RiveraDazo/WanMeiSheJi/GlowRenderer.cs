namespace WanMeiSheJi;

/// <summary>Its object glows, while there is a <see cref="GlowPost"/> in the scene.</summary>
public class GlowRenderer : Component
{
    public Color color = Color.red;
    public float scale = 1;
    [NotStored] public MeshRenderer meshRenderer;

    GlowPost post;

    public override void Awake() => meshRenderer = GetComponent<MeshRenderer>();

    public override void OnEnable()
    {
        post = FindObject<GlowPost>();
        if (post != null) post.renderers.Add(this);
    }

    public override void OnDisable()
    {
        if (post != null) post.renderers.Remove(this);
    }
}
