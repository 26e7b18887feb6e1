using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// One shared material for each picture, so that neighbours with sprites of one atlas become one draw. Materials that
/// somebody set get the picture through a block.
/// </summary>
static class SpriteMaterials
{
    sealed record Shared(Material material, MaterialBlock block)
    {
        /// <summary>Made when they are first asked for.</summary>
        public Material inside, outside, mask;
    }

    static readonly int mainTexture = PropertyName.Id("_MainTex");
    static ConditionalWeakTable<Texture, Shared> known = new();

    static Shared For(Texture texture) => known.GetValue(texture ?? Picture.white, static t =>
    {
        var shared = new Shared(new Material(Shader.Find("Sprite")) { name = "Sprite" }, new MaterialBlock());
        shared.material.SetTexture(mainTexture, t);
        shared.block.SetTexture(mainTexture, t);
        return shared;
    });

    public static Material Material(Sprite sprite) => For(sprite == null ? null : sprite.texture).material;

    /// <summary>The same for a sprite that masks cut.</summary>
    public static Material Material(Sprite sprite, MaskInteraction masks)
    {
        if (masks == MaskInteraction.None || sprite == null) return Material(sprite);
        Shared shared = For(sprite.texture);
        return masks == MaskInteraction.Inside ? shared.inside ??= Made("Sprite Inside", sprite) : shared.outside ??= Made("Sprite Outside", sprite);
    }

    public static Material Mask(Sprite sprite) => sprite == null ? null : For(sprite.texture).mask ??= Made("Sprite Mask", sprite);

    static Material Made(string shader, Sprite sprite)
    {
        var made = new Material(Shader.Find(shader)) { name = shader };
        made.SetTexture(mainTexture, sprite.texture);
        return made;
    }

    /// <summary>The renderer's own values, and with them the picture where its material does not have it.</summary>
    public static MaterialBlock BlockOf(Renderer renderer, Sprite sprite)
    {
        MaterialBlock own = renderer.block;
        if (sprite == null || ReferenceEquals(renderer.drawnMaterial, Material(sprite))) return own;
        if (own is null) return For(sprite.texture).block;
        own.SetTexture(mainTexture, sprite.texture);
        return own;
    }

    public static void Forget() => known = new();
}
