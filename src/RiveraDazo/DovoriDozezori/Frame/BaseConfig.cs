/*
 * Adds no members to the kit's SheetTable, so its behaviour comes from there.
 */
namespace DovoriDozezoriEnter;

public abstract class BaseConfig : RiveraDazo.Kits.SheetTable;
