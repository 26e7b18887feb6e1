namespace Engine;

/// <summary>Walkable meshes and the agents on them.</summary>
sealed class NavigationModule : EngineModule;
