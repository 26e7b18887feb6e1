/*
 * Gives ScrambledFile a name in this namespace and adds nothing.
 */
namespace DovoriDozezoriEnter;

public abstract class FileUtility : RiveraDazo.Kits.ScrambledFile;
