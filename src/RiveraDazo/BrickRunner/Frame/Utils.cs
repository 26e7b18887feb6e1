/*
 * Offers the kit's StampUtils under this name; being abstract, it cannot be created itself.
 */
namespace BrickRunnerEnter;

public abstract class Utils : RiveraDazo.Kits.StampUtils;
