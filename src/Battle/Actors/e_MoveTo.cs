namespace Ostrel.Battle;

/// <summary>What an attacker runs to.</summary>
public enum e_MoveTo { Target, Row, Team, Center }
