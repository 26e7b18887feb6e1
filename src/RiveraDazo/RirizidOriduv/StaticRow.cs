/*
 * Base of table rows: a stored id, and an index set by StaticTable.
 */
namespace RirizidOriduv;

[Serializable]
public abstract class StaticRow
{
    int m_selfIndex;
    public int m_id;

    public int Id => m_id;
    public int SelfIndex { get => m_selfIndex; set => m_selfIndex = value; }
}
