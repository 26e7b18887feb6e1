namespace Engine;

/// <summary>Colliders, contacts and bodies in 3D and 2D.</summary>
sealed class PhysicsModule : EngineModule;
