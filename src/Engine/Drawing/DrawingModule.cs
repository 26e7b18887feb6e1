namespace Engine;

/// <summary>Cameras and everything they show.</summary>
sealed class DrawingModule : EngineModule;
