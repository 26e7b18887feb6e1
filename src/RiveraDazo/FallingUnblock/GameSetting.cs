namespace FallingUnblock;

/// <summary>Which level is played. The first one that wakes stays, over changes of the scene too.</summary>
public class GameSetting : Component
{
    public static GameSetting Instance { get; private set; }

    /// <summary>Shows the word for the target.</summary>
    public Label txtTitle;

    /// <summary>The level's row, from 0.</summary>
    public int LevelIndex;

    public override void Awake()
    {
        if (Instance != null) return;
        Instance = this;
        Persist(this);
        Host.ended += static () => Instance = null;
    }
}
