/*
 * Gives the generic PhysicsListener classes a common base without type parameters.
 */
namespace vusk.MiniGameBase;

public abstract class PhysicsBase : Component;
