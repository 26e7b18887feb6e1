namespace AttackHole;

/// <summary>The game's sounds, in the order of its clips. (The names are fixed.)</summary>
public enum SoundType { timeUP, sizeUP, powerUP, Win, Lose, colbullet, colgernade, colbomb, colcommon, Attack }
