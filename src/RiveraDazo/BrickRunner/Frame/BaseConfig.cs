/*
 * Common base for config tables, adding nothing of its own to SheetTable.
 */
namespace BrickRunnerEnter;

public abstract class BaseConfig : RiveraDazo.Kits.SheetTable;
