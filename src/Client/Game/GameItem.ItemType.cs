/*
 * Names the whole numbers that a GameItem keeps in iType and hands to onTouchItem.
 */
namespace Ostrel.Game;

public partial class GameItem
{
    public enum ItemType
    {
        MainBattle = 1, TowerBattle, BravePractice, XianzhiTree, CallFazheng, CreateFazheng, DimondFazheng, SkillZhenfa, ActivityCopy, TimeLimitActivity,
        /// <summary>
        /// Counting on from 1, MAX is 18 and MatchPlaceReward 19.
        /// </summary>
        RewardPool, MarketHouse, DrinkHouse, MatchPlace, SuspendedIsland, Dungeon, Decompose, MAX, MatchPlaceReward,
    }
}
