namespace vuskDaroRavuve.Scripts;

/// <summary>What is counted, for cars to be unlocked by. The game counts the first three.</summary>
public enum AchievementType { Default, CheckPointCount, SunFlowerCount, CropCount, EfficientLevel, OfflineLevel, __Count }
