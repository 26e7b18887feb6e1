namespace DiceMan;

/// <summary>A place to stand at the board.</summary>
public class EmptyPos : Component
{
    static readonly int[] lineStarts = [0, 16, 32, 48, 64, 90, 106];

    public int line, column;

    /// <summary>Whose place it is.</summary>
    public CharacterController characterController;

    public void Init(int index)
    {
        int passed = lineStarts.Count(start => start <= index);
        (line, column) = passed < lineStarts.Length ? (passed, index - lineStarts[passed - 1] + 1) : (0, 1);
        name = index + "_" + line + "_" + column;
    }
}
