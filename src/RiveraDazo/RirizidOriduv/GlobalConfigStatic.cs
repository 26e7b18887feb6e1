/*
 * Binds the general static table to rows of GlobalConfigStaticItem, adding nothing itself.
 */
namespace RirizidOriduv;

public class GlobalConfigStatic : StaticTable<GlobalConfigStaticItem>;
