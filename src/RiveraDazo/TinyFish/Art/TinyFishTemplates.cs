/*
 * Yields one prefab for each skin, first the heroes and then the others, and builds each only when
 * the caller asks for the next. The skin's name becomes the file's name.
 */
namespace Art;

/// <summary>What the game copies.</summary>
sealed class TinyFishTemplates : Generator
{
    public override IEnumerable<GeneratedFile> Make()
    {
        foreach ((FishSkin[] skins, string figures) in new[] { (TinyFishKinds.Heroes, "heroes/"), (TinyFishKinds.Others, "others/") })
            foreach (FishSkin skin in skins)
                yield return new(TinyFishKinds.Game + "prefab/fish/" + skin.Name + ".prefab", TinyFishKinds.Template(skin, TinyFishKinds.Game + figures, skins == TinyFishKinds.Heroes));
    }
}
