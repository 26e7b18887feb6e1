namespace Engine;

/// <summary>Packed content: bundles, scenes, resources.</summary>
sealed class ContentModule : EngineModule;
