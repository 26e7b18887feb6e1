namespace vusk.MiniGameBase;

/// <summary>Gives some renderers one of a few materials. A wrong choice changes nothing.</summary>
public class MaterialSwitcher : Component
{
    public List<Renderer> renderers = new();
    public List<Material> materials = new();

    /// <summary>Made at the first switch; what comes into the list later has no name here.</summary>
    Dictionary<string, Material> materialDic;

    void Prepare() => materialDic ??= materials.ToDictionary(m => m.name);

    public void SwitchByIndex(int index)
    {
        Prepare();
        if (index >= 0 && index < materials.Count) Show(materials[index]);
        else Log.Error(string.Format("索引值不正确: {0}", index));
    }

    public void SwitchByName(string matName)
    {
        Prepare();
        if (materialDic.TryGetValue(matName, out Material found)) Show(found);
        else Log.Error("There is no material '" + matName + "' on " + name);
    }

    void Show(Material material)
    {
        foreach (Renderer renderer in renderers)
            if (renderer != null) renderer.material = material;
    }
}
