using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>The base of what lies in a level.</summary>
public abstract class KelbrinLevel_Base : VorqMono
{
    /// <summary>The piece that a collider belongs to: on its own object, or on its body's.</summary>
    protected static bool Find<T>(Collider2D of, out T piece) where T : Component => of.TryGetComponent(out piece) || of.body != null && of.body.TryGetComponent(out piece);

    /// <summary>What a collider is, or its body.</summary>
    protected static string TagOf(Collider2D of) => of.body != null ? of.body.tag : of.tag;
}
