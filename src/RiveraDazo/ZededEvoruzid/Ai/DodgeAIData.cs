namespace ZizedOzoziru.QoppGame;

/// <summary>Stands, ducks, and leaps aside. Times are seconds.</summary>
[Serializable]
public class DodgeAIData
{
    public float standTime, dodgeTime, leftRightTime;
    public DodgeType dodgeType;
}
