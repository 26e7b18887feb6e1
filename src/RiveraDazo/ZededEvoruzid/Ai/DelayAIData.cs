/*
 * Holds the wait of a BattleDelayAI, read from the script item's aiJson.
 */
namespace ZizedOzoziru.QoppGame;

[Serializable]
public class DelayAIData
{
    /// <summary>Seconds.</summary>
    public float delay;
}
