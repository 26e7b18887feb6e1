/*
 * Declares an empty class that holds no constants.
 */
namespace ZizedOzoziru.QoppGame;

public class SceneConst;
