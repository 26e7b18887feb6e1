namespace GoodMiner;

/// <summary>The scene of the loading screen.</summary>
public class PPLoading : UniformScene;
