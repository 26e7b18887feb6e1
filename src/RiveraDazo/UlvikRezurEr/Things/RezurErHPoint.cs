using RiveraDazo.UlvikRezurEr.Vorrik;

namespace RiveraDazo.UlvikRezurEr;

/// <summary>A link of a rope.</summary>
public class RezurErHPoint : VorqMono
{
    /// <summary>Seen only once the rope is cut. May be missing.</summary>
    public SpriteRenderer sp;
}
