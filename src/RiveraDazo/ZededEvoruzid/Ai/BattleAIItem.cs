namespace ZizedOzoziru.QoppGame;

[Serializable]
public class BattleAIItem
{
    public int uId;
    public AIType aiType;

    /// <summary>The step's own record, as JSON.</summary>
    public string aiJson = "";
}
