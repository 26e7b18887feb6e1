namespace vuskPimzoDTZEnter;

/// <summary>Groups of enemies that come one after the other.</summary>
[Serializable]
public class EnemySpawn
{
    /// <summary>Seconds before the first group.</summary>
    public float delayOnBegin = 1;

    /// <summary>Each enemy is one of these.</summary>
    public GameObject[] enemy = [];

    /// <summary>How many groups.</summary>
    public int numberWaves = 5;

    /// <summary>Enemies in a group: never more than the level has places to come from.</summary>
    public int spawmAmountEnemyTogether = 1;

    /// <summary>Seconds between two groups, a tenth more or less.</summary>
    public float waveRate = 1;
}
