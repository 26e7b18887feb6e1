/*
 * Adds no members to its base; being abstract, it cannot be instantiated.
 */
namespace DovoriDozezoriEnter;

public abstract class Utils : RiveraDazo.Kits.StampUtils;
