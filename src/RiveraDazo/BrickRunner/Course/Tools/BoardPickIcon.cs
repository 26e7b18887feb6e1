namespace BrickRunnerEnter;

/// <summary>Tells those who lay out courses how many boards lie somewhere.</summary>
public class BoardPickIcon : Component
{
    public int initNum = 1;
    public TextMesh lText;
}
