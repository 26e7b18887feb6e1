/*
 * Adds two listeners to those of MainPanel and removes them again in ClearMsg. Both handlers are
 * empty: TopWindow and UpgradeHolder answer the same messages for themselves.
 */
namespace StackLadderEnter;

public class Main_StackRoller : MainPanel
{
    public override void InitMsg()
    {
        base.InitMsg();
        Send.RegisterMsg(SendType.StackRollerUpgradeMsg, StackRollerUpgradeMsg);
        Send.RegisterMsg(SendType.GoldChange, GoldChange);
    }

    public override void ClearMsg()
    {
        base.ClearMsg();
        Send.UnregisterMsg(SendType.StackRollerUpgradeMsg, StackRollerUpgradeMsg);
        Send.UnregisterMsg(SendType.GoldChange, GoldChange);
    }

    public void StackRollerUpgradeMsg(object[] _) { }
    public void GoldChange(object[] _) { }
}
