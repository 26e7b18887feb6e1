namespace RiveraDazo.UlvikVadoDira;

/// <summary>One drawing of one piece.</summary>
[Serializable]
public struct WormPartSkin
{
    public EWormPart eType;

    /// <summary>On which side the next piece towards the head is, and the next towards the tail.</summary>
    public ENear eNear1, eNear2;
    public Sprite sprite;
    public Vector2 offset;

    /// <summary>It does not serve with its ends exchanged.</summary>
    public bool notMirror;
    public bool flip;

    /// <summary>Degrees to the left.</summary>
    public float angle;
}
