namespace RiveraDazo.UlvikVadoDira;

public partial class Worm
{
    /// <summary>Where a part of a recorded worm is, and how it looks.</summary>
    [Serializable]
    public struct WormPartCopyData
    {
        public Vector3 position, faceLocalPostion;
        public Rotation rotation;
        public Sprite Sprite;
    }
}
