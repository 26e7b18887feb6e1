namespace RiveraDazo.Kits.Vorrik;

/// <summary>Turns of the library's classes.</summary>
public enum EScriptsOrder { TestScene = -9999, GizmoHelper = -100, Init = -50, MonoSingleton = -40, Default = 0 }
