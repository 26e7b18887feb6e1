namespace SlidePoolEnter;

/// <summary>Gives things the colours of their sixteen levels.</summary>
public class ChangeColorBehaviour : Component
{
    /// <summary>One for each theme.</summary>
    public Material[] mats = [];
    public Renderer[] renderers = [];

    /// <summary>Changes its mesh as well, if there is one.</summary>
    public MeshRenderer ring;
    public Mesh[] ringMeshs = [];

    public override void Start()
    {
        int theme = (SlidePoolEnter.Instance.levelId - 1) / 16;
        foreach (Renderer one in renderers) one.sharedMaterial = mats[theme];
        if (ring != null) ring.sharedMesh = ringMeshs[theme];
    }
}
