namespace RunAndShootEnter;

/// <summary>The faces of a die.</summary>
[Serializable]
public class IconMessage
{
    public PlayerController.DiceAwardType awardType;

    /// <summary>From one eye to six.</summary>
    public Sprite[] iconArrays;
}
