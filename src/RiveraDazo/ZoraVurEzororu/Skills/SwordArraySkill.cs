namespace ZoraVurEzororu;

/// <summary>Swords rain down.</summary>
public class SwordArraySkill : StrikeSkill;
