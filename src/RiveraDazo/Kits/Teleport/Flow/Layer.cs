namespace RiveraDazo.Kits.Teleport;

/// <summary>The layers of these games.</summary>
public static class Layer
{
    /// <summary>"L12": the hero's limbs, which see, strike and stop.</summary>
    public const int Hero = 12;

    /// <summary>"L13": what explosions look for, and what only falls on the ground.</summary>
    public const int Blasted = 13;

    /// <summary>"L14": the hero's weapon.</summary>
    public const int Weapon = 14;

    /// <summary>"L15": enemies, and what they throw.</summary>
    public const int Enemy = 15;

    /// <summary>"L16": ground, walls and props.</summary>
    public const int Scenery = 16;

    /// <summary>On colliders of enemies that no weapon gets through.</summary>
    public const string Shield = "tag15";

    /// <summary>What passes through each other while a game is open.</summary>
    static readonly (int, int)[] apart = [(Blasted, Hero), (Blasted, Blasted), (Blasted, Weapon), (Blasted, Enemy), (Enemy, Enemy)];

    internal static void Part(bool isApart)
    {
        foreach ((int a, int b) in apart) Physics.SetLayersTouch(a, b, !isApart);
    }

    /// <summary>The whole figure turns to one material: grey, when it is dead.</summary>
    internal static void Paint(Component figure, Material material, Func<Renderer, bool> spares = null)
    {
        foreach (Renderer drawn in figure.GetComponentsInChildren<Renderer>())
            if (drawn is not ParticleSystem && spares?.Invoke(drawn) is not true) drawn.sharedMaterials = Array.ConvertAll(drawn.sharedMaterials, _ => material);
    }
}
