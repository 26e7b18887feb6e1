namespace Quenmoor;

/// <summary>The stepwise tasks of a scene run on it.</summary>
public class SceneCoroutineMono : Component;
