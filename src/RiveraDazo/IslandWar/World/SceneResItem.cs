using static IslandVaz.GameDefine;

namespace IslandVaz;

/// <summary>Part of the stage that takes its materials from the <see cref="SceneResManager"/>.</summary>
public class SceneResItem : Component
{
    public EResType mResType;
    public Renderer[] mRenderers = [];

    public EResType ResType => mResType;

    public void UpdateMats(Material[] materials)
    {
        foreach (Renderer renderer in mRenderers) renderer.sharedMaterials = materials;
    }
}
