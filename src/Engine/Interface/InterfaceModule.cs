namespace Engine;

/// <summary>Canvases, layout, texts and pointer events on them.</summary>
sealed class InterfaceModule : EngineModule;
