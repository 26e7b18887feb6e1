/*
 * Gives FishFigures the folder, skins and motions of the player's fish; In squeezes the opening to
 * 0.14 seconds and the bite to 0.2, while the swim keeps its own time.
 */
namespace Art;

/// <summary>The player's bodies. He eats quickly.</summary>
sealed class TinyFishHeroes : FishFigures
{
    protected override string Folder => TinyFishKinds.Game + "heroes/";
    protected override IEnumerable<FishSkin> Skins => TinyFishKinds.Heroes;
    protected override IEnumerable<Motion> Motions => [Swim("stand"), TinyFishKinds.In(0.14, Open("attack_1")), TinyFishKinds.In(0.2, Bite("attack_2"))];
    protected override string Plan => "";
}
