/*
 * Gives this game's table rows one base, which RowConfig demands.
 */
namespace DovoriDozezoriEnter;

[Serializable]
public abstract class ConfigRow : RiveraDazo.Kits.NumberedRow;
