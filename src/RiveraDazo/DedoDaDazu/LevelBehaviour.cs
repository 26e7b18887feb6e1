/*
 * Adds nothing to Component but a type of its own.
 */
namespace DedoDaDazu;

public class LevelBehaviour : Component;
