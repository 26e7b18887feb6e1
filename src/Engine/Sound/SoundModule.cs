namespace Engine;

/// <summary>Sources, mixer groups and haptics.</summary>
sealed class SoundModule : EngineModule;
