namespace DedoDaDazu;

public class GameConfigCSVType
{
    /// <summary>A try counts when the hero has at least this share of the enemy's number.</summary>
    public float ratioEnemyAttackPower { get; set; }

    /// <summary>After so many tries the hint is free.</summary>
    public int failNumber { get; set; }

    /// <summary>So many presses of its button free it, too.</summary>
    public int unlockHintMouseDownNumber { get; set; }

    /// <summary>Seconds before the button can be pressed.</summary>
    public int unlockHintTime { get; set; }
}
