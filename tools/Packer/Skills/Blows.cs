using Packer.Figures;

namespace Packer.Skills;

/// <summary>At which second of its clips a way of fighting lands its blows, or lets fly what does, and how that looks.</summary>
/// <param name="trace">What the blade leaves in the air.</param>
/// <param name="isNear">The actor runs to its target; else it shoots.</param>
sealed record Blows(double attack, double skill, double special, string trace, bool isNear = true)
{
    public static Blows Of(HeroMoves moves) => moves switch
    {
        HeroMoves.Slash => new(0.33, 0.55, 0.73, "slash"),
        HeroMoves.Stab => new(0.27, 0.54, 0.73, "claws"),
        HeroMoves.Punch => new(0.36, 0.37, 0.73, null),
        HeroMoves.Shoot => new(0.45, 0.47, 0.94, null, isNear: false),
        HeroMoves.Cast or HeroMoves.Bless => new(0.42, 0.5, 1.02, null, isNear: false),
        _ => new(0.62, 0.58, 0.88, null),
    };
}
