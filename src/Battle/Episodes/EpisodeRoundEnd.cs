namespace Ostrel.Battle;

/// <summary>What happens between two rounds.</summary>
[ScriptSlots]
public class EpisodeRoundEnd : EpisodeRound;
