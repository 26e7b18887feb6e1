/*
 * Holds one table row: the public fields carry the data, and read-only properties pass it on.
 */
namespace RirizidOriduv;

[Serializable]
public class GlobalConfigStaticItem : StaticRow
{
    public int m_param1;
    public string m_param2 = "", m_desc = "";

    public int Param1 => m_param1;
    public string Param2 => m_param2;
    public string Desc => m_desc;
}
