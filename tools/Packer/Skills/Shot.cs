namespace Packer.Skills;

/// <summary>An effect of art/effects/prefabs/skills/ that begins at the caster and acts on the target.</summary>
/// <param name="lets">Seconds from its start until the caster lets it go.</param>
/// <param name="lands">Seconds until it acts.</param>
sealed record Shot(string effect, double lets, double lands)
{
    public static readonly Shot arrow = new("arrow", 0.4, 0.7), orb = new("orb", 0.4, 0.7), explosion = new("explosion", 0.4, 0.4), lightning = new("lightning", 0.1, 0.15);
}
