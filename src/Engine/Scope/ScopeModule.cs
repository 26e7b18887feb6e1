namespace Engine;

/// <summary>Gives back what mini-games borrow.</summary>
sealed class ScopeModule : EngineModule;
