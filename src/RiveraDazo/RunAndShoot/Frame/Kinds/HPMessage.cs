namespace RunAndShootEnter;

/// <summary>The colour of a bar that is so full at most.</summary>
[Serializable]
public class HPMessage
{
    public Color fillColor = Color.white;
    public float percent = 1;
}
