/*
 * On the frame the O key goes down, gives mt to the renderer on the same object as its shared
 * material.
 */
namespace RunAndShootEnter;

/// <summary>A test key tries another material.</summary>
public class ReplaceMaterial : Component
{
    public MeshRenderer renderxx;
    public SkinnedMeshRenderer renderss;
    public Material mt;

    public override void Update()
    {
        if (Input.GetKeyDown(Key.O)) XXXReplaceMaterial();
    }

    public void XXXReplaceMaterial() => GetComponent<Renderer>().sharedMaterial = mt;
}
