namespace ZizedOzoziru.QoppGame;

/// <summary>A target's script: what it does, in this order.</summary>
[Serializable]
public class BattleAIData
{
    public List<BattleAIItem> aiItems = new();
}
