using RiveraDazo.Kits;

namespace RiveraDazo.TableFootball;

/// <summary>One setting of all matches. What it means depends on its row.</summary>
public class GlobalConfigStaticItem : ILevelRow
{
    int m_selfIndex, m_id, m_param1;
    string m_param2 = "", m_desc = "";

    public int Id { get => m_id; set => m_id = value; }
    public int Param1 { get => m_param1; set => m_param1 = value; }
    public string Param2 { get => m_param2; set => m_param2 = value; }
    public string Desc { get => m_desc; set => m_desc = value; }
    public int SelfIndex { get => m_selfIndex; set => m_selfIndex = value; }
}
