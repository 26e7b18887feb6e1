namespace AirPlaneVaz;

/// <summary>An enemy or a boss as the table has it: every value is a text.</summary>
[Serializable]
public class CharacterData
{
    public string ID, enemy;

    /// <summary>Which of the templates, counted from 0: among the enemies, or among the bosses.</summary>
    public string enemyResIndex;

    /// <summary>"1" for what comes in waves.</summary>
    public string enemyType;
    public string weapon, damage;

    /// <summary>What it may leave behind, with the chance in percent: "1_20,2_10".</summary>
    public string item;

    /// <summary>Hits that it takes.</summary>
    public string HP;

    /// <summary>How it moves, see <see cref="Enemy"/>.</summary>
    public string behaviour;
    public string moveSpeed;

    /// <summary>Shots in a row.</summary>
    public string shotMode;

    /// <summary>How its shots move, see <see cref="Bullet"/>.</summary>
    public string bulletMode;
}
