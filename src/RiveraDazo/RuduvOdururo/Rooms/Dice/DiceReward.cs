namespace RuduvOdururoEnter;

/// <summary>What a square pays.</summary>
public class DiceReward : Component
{
    public DiceRewardType type;
    public int rewardNum;
    public TextMesh text_addNum;

    /// <summary>What it pays in the first round; 0 before anybody asked.</summary>
    int basis;

    /// <summary>Each round of the board raises it.</summary>
    public void RefreshRewardNum()
    {
        if (basis == 0) basis = rewardNum;
        rewardNum = basis * AppData.Instance.MultiplyNum;
        text_addNum.text = "+" + rewardNum;
    }
}
