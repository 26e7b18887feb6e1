/*
 * Books a won field into the player data. NextStartStep calls AchievementUpdate, which works out
 * the worth, raises the achievement counts, steps the level on and hands the crops to FillBarn.
 * That carries them over as many barn levels as they fill, and leaves each stop on the way in two
 * lists before everything is saved.
 */
namespace vuskDaroRavuve.Scripts;

public partial class LevelManager
{
    /// <summary>Puts what a field has brought into the barn, and unlocks cars.</summary>
    public void AchievementUpdate(StepCtrl step)
    {
        SheetData sheets = ConfigDataManager.Instance.Datas;
        // Must come before levelStep goes up, as the worth is read from the row of the field just
        // played.
        allGetCropCount = step.Worth(sheets.Get<EffOffUpgradeData>(playerData.efficientLv), sheets.Get<LevelStepData>(playerData.levelStep));
        Count(AchievementType.CropCount, allGetCropCount);
        Count(AchievementType.CheckPointCount, 1);
        Count(AchievementType.SunFlowerCount, step.playerHarvestSunFlowerCount);
        playerData.levelStep++;
        FillBarn(allGetCropCount);
        playerData.sunFlowerCount += step.playerHarvestSunFlowerCount;
        while (playerData.isHaveNewCar(out int car))
        {
            playerData.unlockedCarIdList.Add(car);
            playerData.newUnlockedCarIdList.Add(car);
        }
        playerData.Save(true);
    }

    static void Count(AchievementType type, int more) =>
        playerData.achieveReachCountDic[type] = playerData.achieveReachCountDic.GetValueOrDefault(type) + more;

    /// <summary>Notes each level on the way: full, and the next one empty.</summary>
    static void FillBarn(int add)
    {
        SheetData sheets = ConfigDataManager.Instance.Datas;
        int lv = playerData.cropBarnLv, count = playerData.cropCollectedCount;
        playerData.cropCollectedChangeValues.Clear();
        playerData.cropBarnLvChangeValues.Clear();
        Note(count, lv);
        // Kept: the highest barn stores nothing.
        bool isTop = sheets.Get<CropBarnData>(lv + 1) is null;
        while (!isTop)
        {
            // With 30 stored at level 1, 90 more and needs of 100 and 150, the notes are 30/1,
            // 100/1, 0/2, 20/2. If level 2 is the highest, the last is 0/2 again and the 20 left
            // over are dropped.
            int need = sheets.Get<CropBarnData>(lv).FoodNeeded, total = count + add;
            if (total < need)
            {
                Note(total, lv);
                count = total;
                break;
            }
            Note(need, lv++);
            AnalyticsEventType.Send(AnalyticsEventType.event_farm, lv);
            Note(0, lv);
            (count, add) = (0, total - need);
            isTop = sheets.Get<CropBarnData>(lv + 1) is null;
            if (isTop) Note(0, lv);
        }
        (playerData.cropBarnLv, playerData.cropCollectedCount) = (lv, isTop ? 0 : count);
        Log.Info("cropBarnLv: " + lv + "  playerData.cropBarnLv: " + playerData.cropBarnLv);
    }

    /// <summary>
    /// The two lists are read as pairs by index, so they grow only together.
    /// </summary>
    static void Note(int count, int lv)
    {
        playerData.cropCollectedChangeValues.Add(count);
        playerData.cropBarnLvChangeValues.Add(lv);
    }
}
