namespace Art;

/// <summary>One of the two games whose hero follows his weapon: the same parts, in another light.</summary>
/// <param name="space">The namespace of its classes.</param>
/// <param name="isDusk">Fog and dark figures, in place of a sunny toy town.</param>
sealed record TeleportLook(string space, bool isDusk)
{
    public static readonly TeleportLook[] all = [new("DuziravoDidedi", false), new("VuskShadowPuncture", true)];

    public string folder { get; } = "riveradazo/" + space.ToLowerInvariant() + "/";

    public GeneratedFile File(string name, string text) => new(folder + name, text);
}
