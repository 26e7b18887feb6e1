namespace Art;

/// <summary>All others. One sees them open their mouths before they snap.</summary>
sealed class TinyFishOthers : FishFigures
{
    protected override string Folder => TinyFishKinds.Game + "others/";
    protected override IEnumerable<FishSkin> Skins => TinyFishKinds.Others;
    protected override IEnumerable<Motion> Motions => [Swim("stand"), Open("attack_1"), Bite("attack_2")];
    protected override string Plan => "";
}
