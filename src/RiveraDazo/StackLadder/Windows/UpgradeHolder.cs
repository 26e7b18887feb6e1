/*
 * Refreshes the upgrade button and its price colour when coins or upgrades change, but listens
 * only while its object is enabled.
 */
namespace StackLadderEnter;

/// <summary>Has the button for longer ladders on its object.</summary>
public class UpgradeHolder : Component
{
    StackRollerUpgradeBtn button;

    public override void OnEnable()
    {
        // Made once and kept, as OnEnable runs again each time the object is shown.
        button ??= new StackRollerUpgradeBtn(StackRollerUpgrade.Stick, gameObject);
        // Catches up with changes whose messages were missed while the object was disabled.
        Refresh(null);
        Send.RegisterMsg(SendType.GoldChange, Refresh);
        Send.RegisterMsg(SendType.StackRollerUpgradeMsg, Refresh);
    }

    public override void OnDisable()
    {
        Send.UnregisterMsg(SendType.GoldChange, Refresh);
        Send.UnregisterMsg(SendType.StackRollerUpgradeMsg, Refresh);
    }

    void Refresh(object[] _)
    {
        button.Refresh();
        button.btnClick.GetComponent<PriceButton>().Show(button.canBuy);
    }
}
