/*
 * Puts the kit's LevelPart into this namespace and adds nothing.
 */
namespace vuskPimzoDTZEnter;

public abstract class LevelPart<T> : RiveraDazo.Kits.LevelPart<T> where T : LevelPart<T>;
