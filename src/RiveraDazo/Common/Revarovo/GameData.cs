/*
 * Keeps two counters per instance and shared tables of display texts, which are read by position,
 * so their order must not change.
 */
namespace Revarovo;

/// <summary>The names that scripts show in the strategy puzzle.</summary>
public class GameData
{
    public long gold, score;

    public static readonly string[] EventName = ["无", "空城计", "望梅止渴", "狂暴", "休养生息", "瞬息千里", "反间计", "格挡", "疾风迅雷"];
    /// <summary>
    /// Counted from 0, so floor 1 is at index 0 and floor 11 at index 10.
    /// </summary>
    public static readonly string[] Floors = ["第1层", "第2层", "第3层", "第4层", "第5层", "第6层", "第7层", "第8层", "第9层", "第10层", "第11层"];

    /// <summary>By <see cref="OPTION_EVENT_TYPE"/>.</summary>
    public static readonly string[] pointsEventName = ["普通点", "我方出生点", "敌方出生点", "事件点", "我方城池", "敌方城池"];
    public static readonly string[] heroTypeName = ["骑兵", "盾兵", "枪兵"];

    /// <summary>By <see cref="HERO_PLACE_NAME"/>.</summary>
    public static readonly string[] heroPlaceName = ["不放置", "我方英雄", "敌方英雄"];

    /// <summary>
    /// An index outside 0 to 8 throws; index 0 gives the text for no event.
    /// </summary>
    public static string GetEventName(int index) => EventName[index];
    public static string GetHeroName(int index) => heroTypeName[index];
}
