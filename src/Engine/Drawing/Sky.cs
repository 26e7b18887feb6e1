namespace Engine;

/// <summary>The sky of scenes that have none.</summary>
static class Sky
{
    static Material _standard;

    public static Material standard => _standard ??= new Material("Sky") { name = "pale sky" };

    public static void Reset() => _standard = null;
}
