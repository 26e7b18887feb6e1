namespace StackLadderEnter;

/// <summary>Coins that fly to the counter. They come from chests, which nothing opens yet.</summary>
public class GainCoinCtrl : Singleton<GainCoinCtrl>
{
    public void Init() { }
    public void Clear() { }
}
