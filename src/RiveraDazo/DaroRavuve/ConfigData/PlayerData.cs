namespace vuskDaroRavuve.Scripts;

/// <summary>What the player has reached. Times are ticks of local time.</summary>
[Serializable]
public class PlayerData : BaseData
{
    public int cropBarnLv = 1;

    /// <summary>Crops in the barn, towards its next level.</summary>
    public int cropCollectedCount;

    /// <summary>Special crops cut in all runs.</summary>
    public int sunFlowerCount;
    public int efficientLv = 1, offlineLv = 1, goldCount = 200;
    public List<int> unlockedCarIdList = [1];

    /// <summary>Seeded anew by each level.</summary>
    [NotStored] public AchievementIntDic achieveReachCountDic = new();

    /// <summary>The row of the running field: the client's level, and one more for each field that is won.</summary>
    public int levelStep = 1;
    public int maxLevelStep = 100;
    public int selectedCarId = 1;
    public long leaveTime;

    /// <summary>Until the offline reward has been shown.</summary>
    public bool isLeaving;
    public long comeBackTime;

    /// <summary>Cars that the barn has not shown yet.</summary>
    public List<int> newUnlockedCarIdList = new();

    /// <summary>How the last reward filled the barn: levels and how full each was, from the beginning to the end.</summary>
    public List<int> cropBarnLvChangeValues = new(), cropCollectedChangeValues = new();
    public int addCropCount;

    /// <summary>The first car whose condition is met and that the player does not own.</summary>
    /// <param name="newCarId">-1 when there is none.</param>
    public bool isHaveNewCar(out int newCarId)
    {
        PlayerCarData car = ConfigDataManager.Instance.Datas.GetList<PlayerCarData>().Find(c =>
            achieveReachCountDic.TryGetValue(c.achievementType, out int count) && count >= c.ConditionNum && !unlockedCarIdList.Contains(c.ID));
        newCarId = car?.ID ?? -1;
        return car is not null;
    }
}
