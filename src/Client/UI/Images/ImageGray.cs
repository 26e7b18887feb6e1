/*
 * Swaps the material of a component on the same object, grey for true and normal for false.
 * SetEnable serves canvas pictures and tries an Image before a RawImage. The renderer methods go
 * through Set, which keeps what it finds in the caller's field and returns false when there is
 * nothing to change.
 */
namespace Ostrel.UI;

/// <summary>Switches what its object shows between a grey and a normal material.</summary>
[ScriptSlots]
public class ImageGray : Component
{
    public Material grayMaterial, normalMaterial;

    // Found when first needed.
    public Image image;
    public RawImage rawImage;
    public MeshRenderer meshRenderer;
    public SkinnedMeshRenderer skinnedMeshRenderer;
    public Renderer renderer;
    public SpriteRenderer spriteRenderer;

    Material Choose(bool gray) => gray ? grayMaterial : normalMaterial;

    public void SetEnable(bool value)
    {
        // Looked up again at each call, so an Image assigned to the field beforehand is replaced.
        image = GetComponent<Image>();
        if (image != null)
        {
            image.material = Choose(value);
            return;
        }
        if (rawImage == null) rawImage = GetComponent<RawImage>();
        if (rawImage != null) rawImage.material = Choose(value);
    }

    public bool SetMeshGrayEnable(bool value) => Set(ref meshRenderer, value);
    public bool SetSkinnedMeshGrayEnable(bool value) => Set(ref skinnedMeshRenderer, value);
    public bool SetRendererGrayEnable(bool value) => Set(ref renderer, value);
    public bool SetSpriteRendererGrayEnable(bool value) => Set(ref spriteRenderer, value);
    /// <summary>
    /// Shares the renderer field, so it takes a Renderer of whatever kind and leaves spriteRenderer
    /// alone.
    /// </summary>
    public bool SetSpriteGrayEnable(bool value) => SetRendererGrayEnable(value);

    bool Set<T>(ref T target, bool gray) where T : Renderer
    {
        // A canvas draws too, but its pictures have their own materials.
        if (target == null) target = Array.Find(GetComponents<T>(), r => r is not Canvas);
        if (target == null) return false;
        target.material = Choose(gray);
        return true;
    }
}
