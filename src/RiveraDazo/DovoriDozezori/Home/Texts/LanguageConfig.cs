/*
 * Names the kit's language table for this game; LocalizationManager is built on it.
 */
namespace DovoriDozezoriEnter;

public class LanguageConfig : RiveraDazo.Kits.LanguageTable;
