namespace vuskPimzoDTZEnter;

/// <summary>What holds an enemy. Lightning counts as frost.</summary>
public enum ENEMYEFFECT { NONE, FREEZE, POISON, EXPLOSION }
