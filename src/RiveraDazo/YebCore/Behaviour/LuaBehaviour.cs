namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Behaviour;

/// <summary>The place of a component written in a script.</summary>
public class LuaBehaviour : Component;
