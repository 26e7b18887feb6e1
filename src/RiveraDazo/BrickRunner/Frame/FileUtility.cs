/*
 * Offers the kit's ScrambledFile under this name; being abstract, it cannot be created itself.
 */
namespace BrickRunnerEnter;

public abstract class FileUtility : RiveraDazo.Kits.ScrambledFile;
