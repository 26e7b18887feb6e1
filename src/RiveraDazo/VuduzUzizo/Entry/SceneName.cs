namespace vuskVuduzUzizo.Scripts;

/// <summary>The scenes of the collection as a program of its own.</summary>
public enum SceneName { Main, Game }
