using Quenmoor;

namespace GoodMiner;

/// <summary>The scene of the claw miner where no other is named.</summary>
public class UniformScene : BaseScene;
