/*
 * Parses both tables in Awake, so that Upgrade can read them in Start.
 */
namespace RirizidOriduv;

public class TableData : Component
{
    public GlobalConfigStatic globalConfig;
    public RoleUpgradeStatic roleUpgrade;

    public override void Awake()
    {
        roleUpgrade.Parse();
        globalConfig.Parse();
    }
}
