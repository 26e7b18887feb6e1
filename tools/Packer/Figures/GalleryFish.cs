namespace Packer.Figures;

/// <summary>The fish of the kit, for the gallery.</summary>
sealed class GalleryFish : FishFigures
{
    protected override string Folder => "resources/gallery/fish/";
    protected override IEnumerable<FishSkin> Skins => Fish.All.Select(look => new FishSkin(look.Name, look));
}
