namespace vuskDaroRavuve.Scripts;

// Kept: not marked serialisable, so records do not store it.
public class AchievementIntDic : SerDictionary<AchievementType, int>;
