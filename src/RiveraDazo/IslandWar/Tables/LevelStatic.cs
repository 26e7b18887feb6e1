/*
 * Holds the level rows read from CSV bytes, and a fixed dictionary of Chinese texts that needs no
 * table. The constructor only reads the rows; Parse must follow, as it sets the count and fills
 * the id map on which the lookups rest. Until then Get and GetByKey return null.
 */
namespace IslandVaz;

/// <summary>The table of levels, and the game's own texts.</summary>
public class LevelStatic : IStatic
{
    static readonly Dictionary<int, string> texts = new()
    {
        [27110001] = "开始设置您的出战阵型",
        [27110002] = "拖动士兵上阵，上阵后将扣除对应的能量",
        [27110003] = "继续上阵另一队士兵",
        [27110004] = "开始战斗吧，摧毁敌方所有建筑即可获胜!",
        [27110005] = "点击放船上岸",
        [27110006] = "在合适位置派出士兵可以更轻松达成胜利",
        [27110007] = "左右滑动屏幕，可以旋转战场视角",
        [27110101] = "步兵", [27110102] = "长矛手", [27110103] = "皇家卫兵", [27110104] = "北极狼", [27110105] = "长斧兵",
        [27110106] = "弓箭手", [27110107] = "火枪手", [27110108] = "烈焰法师", [27110109] = "冰雪老人", [27110110] = "炸弹人",
        [27110201] = "近战", [27110202] = "远程",
        [27110301] = "输出;生存", [27110302] = "生存;击退", [27110303] = "生存", [27110304] = "输出;高机动", [27110305] = "输出",
        [27110306] = "输出", [27110307] = "输出", [27110308] = "输出;群体伤害", [27110309] = "减速;群体伤害", [27110310] = "输出;优先攻击建筑",
        [27110401] = "关卡", [27110402] = "布阵", [27110403] = "战斗", [27110404] = "确定", [27110405] = "信息",
        [27110406] = "能量不足，无法上阵；",
        [27110407] = "未上阵士兵，无法开始战斗",
        [27110408] = "再次点击重置按钮可清空布阵状态",
    };

    LevelStaticItem[] m_datas;
    readonly Dictionary<int, LevelStaticItem> m_mapItem = new();
    int m_count;

    public LevelStatic(byte[] bytes) => m_datas = [.. CsvUtil.LoadObjects<LevelStaticItem>(bytes, CsvUtil.CreateConfig(true, 0, 4, 2))];

    public int Count => m_count;

    public void Parse()
    {
        m_count = m_datas.Length;
        for (int i = 0; i < m_count; i++)
        {
            m_datas[i].SelfIndex = i;
            // Add throws on a repeated id, so ids must be unique, and a table with rows can be
            // parsed only once.
            m_mapItem.Add(m_datas[i].Id, m_datas[i]);
        }
    }

    /// <summary>
    /// An index outside the rows gives null: with 3 rows, Get(-1) and Get(3) are both null.
    /// </summary>
    public LevelStaticItem Get(int index) => index >= 0 && index < m_count ? m_datas[index] : null;
    public LevelStaticItem GetByKey(int id) => m_mapItem.GetValueOrDefault(id);

    /// <summary>Empty when there is no such text.</summary>
    public static string GetLangById(int id) => texts.GetValueOrDefault(id, "");
}
