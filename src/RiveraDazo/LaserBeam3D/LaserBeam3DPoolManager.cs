/*
 * Keeps returned pieces switched off in a list and lends them again, copying m_CutMesh only when
 * that list is empty. GetObj also adds each piece to laid, whose first and last entries
 * StoneCutter takes as the two ends of a cut before it empties the list. So pieces must be fetched
 * in the order in which they lie along the beam.
 */
namespace LaserBeam3D;

/// <summary>Lends the pieces of which a cut is made.</summary>
public class LaserBeam3DPoolManager : Component
{
    static readonly Vector3 away = new(100, 100, 100);

    static LaserBeam3DPoolManager _ins;

    public static LaserBeam3DPoolManager Ins => _ins;

    public GameObject m_CutMesh;

    [NotStored] public List<GameObject> m_PoolList = new();
    [NotStored] public Transform TheTrs;

    /// <summary>Lent since the last cut. <see cref="StoneCutter"/> takes them.</summary>
    internal readonly List<GameObject> laid = new();

    public override void Awake()
    {
        if (_ins == null) _ins = this;
        TheTrs = transform;
    }

    public GameObject GetObj()
    {
        GameObject piece;
        if (m_PoolList.Count == 0)
        {
            piece = Copy(m_CutMesh, TheTrs);
            piece.name = m_CutMesh.name;
        }
        else
        {
            piece = m_PoolList[0];
            m_PoolList.RemoveAt(0);
            piece.SetActive(true);
            piece.transform.SetParent(TheTrs);
        }
        laid.Add(piece);
        return piece;
    }

    /// <summary>
    /// Hand a piece back only once: the list is not checked for it, and a piece in it twice would
    /// be lent to two takers.
    /// </summary>
    public void PushObj(GameObject piece)
    {
        piece.SetActive(false);
        m_PoolList.Add(piece);
        piece.transform.SetParent(TheTrs);
        piece.transform.position = away;
    }
}
