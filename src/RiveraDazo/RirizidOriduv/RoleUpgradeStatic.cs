/*
 * The table of upgrade rows, which Upgrade looks up by level.
 */
namespace RirizidOriduv;

public class RoleUpgradeStatic : StaticTable<RoleUpgradeStaticItem>;
