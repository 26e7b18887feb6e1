namespace ZoraVurEzororu;

/// <summary>A card for one use, a power that strikes again and again, and one whose effect stays.</summary>
public enum UsableTime { Once, Sustained, Perpetual }
