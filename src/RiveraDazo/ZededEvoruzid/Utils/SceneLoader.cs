/*
 * Declares an empty class that loads nothing.
 */
namespace ZizedOzoziru.QoppGame;

public class SceneLoader;
