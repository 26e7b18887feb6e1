namespace DedoDaDazu;

/// <summary>The kinds of units.</summary>
public enum CharacterName { Infantry, Warrior, CounterShield, Mage, Archer, Artillery }
