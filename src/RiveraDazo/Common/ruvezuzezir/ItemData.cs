namespace ruvezuzezir;

[Serializable]
public struct ItemData
{
    /// <summary>X and Z; it stands at height 0.</summary>
    public Vector2 m_posWS;

    /// <summary>The first number scales all of it.</summary>
    public Vector3 m_size;
    public int m_matIndex, m_meshIndex;
}
