/*
 * One step of an archer's upgrades: UpgradeCharacter adds its rangeDamageStep to the bonus that is
 * kept.
 */
namespace vuskPimzoDTZEnter;

[Serializable]
public class UpgradeStep
{
    public int price, rangeDamageStep;
}
