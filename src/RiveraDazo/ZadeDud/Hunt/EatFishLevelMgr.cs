/*
 * Builds a level from its row in the level table; an index without a row hands Make a levelIndex
 * of 0.
 */
namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>The levels of the hunt.</summary>
public class EatFishLevelMgr : FishLevelMgr
{
    [NotStored] public sEatFishLevelConfig eatFishLevelConfig;

    public override void GenLevel(int index, bool reset)
    {
        currentLevelIndex = index;
        eatFishLevelConfig = ((EatFishConfigMgr)Managers.config).GetLevelConfigByLevelID(index);
        Make(index, eatFishLevelConfig.levelIndex);
    }
}
