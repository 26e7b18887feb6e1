/*
 * Gives three groups of renderers one material each. InitListMeshRenderer collects the groups from
 * the three roots, and ReplaceMaterial then works on the lists alone, so children added later are
 * missed until the lists are built again.
 */
namespace RunAndShootEnter;

/// <summary>Three sets of renderers that take their materials together.</summary>
public class Scenery : Component
{
    public GameObject root_01, root_02, root_03;
    public List<Renderer> listMeshRenderer_01 = new(), listMeshRenderer_02 = new(), listMeshRenderer_03 = new();

    public void InitListMeshRenderer()
    {
        listMeshRenderer_01 = RenderersOf(root_01);
        listMeshRenderer_02 = RenderersOf(root_02);
        listMeshRenderer_03 = RenderersOf(root_03);
    }

    static List<Renderer> RenderersOf(GameObject root)
    {
        var all = new List<Renderer>();
        // Looks at direct children only, and expects a renderer on each child itself.
        foreach (Transform child in root.transform) all.Add(child.GetComponent<Renderer>());
        return all;
    }

    public void ReplaceMaterial(Material material_01, Material material_02, Material material_03)
    {
        foreach (Renderer one in listMeshRenderer_01) one.sharedMaterial = material_01;
        foreach (Renderer one in listMeshRenderer_02) one.sharedMaterial = material_02;
        foreach (Renderer one in listMeshRenderer_03) one.sharedMaterial = material_03;
    }
}
