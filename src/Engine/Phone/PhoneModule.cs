namespace Engine;
sealed class PhoneModule : EngineModule;
