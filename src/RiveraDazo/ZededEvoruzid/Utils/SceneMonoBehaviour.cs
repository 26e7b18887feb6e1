/*
 * Declares a component that adds nothing to its base class.
 */
namespace ZizedOzoziru.QoppGame;

public class SceneMonoBehaviour : Component;
