namespace Packer.Figures;

/// <summary>The way an actor fights, which chooses its attack clips.</summary>
enum HeroMoves { Slash, Stab, Punch, Shoot, Cast, Bless, Slam }
