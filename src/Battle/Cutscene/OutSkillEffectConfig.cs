/// <summary>The parts of an effect in the scene of an ultimate skill, as <see cref="Ostrel.Battle.SkillEffectConfig"/> has them. Only data.</summary>
public class OutSkillEffectConfig : Component
{
    [Serializable]
    public class OutEffectNode
    {
        public GameObject m_Effect;
        public bool needScale;
    }

    [Serializable]
    public class OutPointEffectNode : OutEffectNode
    {
        public enum RangeType { Point, Row, Team, Center }

        public RangeType CreatePoint;
        public bool forceGround, flipBySide;
    }

    [Serializable]
    public class OutBodyOutEffectNode : OutEffectNode
    {
        /// <summary>
        /// Four letters of text, not a null reference, so string.IsNullOrEmpty returns false for
        /// it.
        /// </summary>
        public string BoneName = "null";
        public bool synAngle = true;

        /// <summary>
        /// The inherited field starts false; this makes body effects start with scaling on, unlike
        /// the other nodes.
        /// </summary>
        public OutBodyOutEffectNode() => needScale = true;
    }

    [Serializable]
    public class OutSourceEffectNode : OutPointEffectNode
    {
        public Vector3 offset;
        public bool PreviewPosition;
    }

    [Serializable]
    public class OutDestEffectNode : OutPointEffectNode
    {
        public bool isMainTarget;
        /// <summary>
        /// Follows CreatePoint and cannot be set: Point gives true, while Row, Team and Center give
        /// false.
        /// </summary>
        public bool NeedClone => CreatePoint == RangeType.Point;
    }

    [Serializable]
    public class OutFlyOutEffectNode : OutEffectNode
    {
        /// <summary>
        /// A separate type from the enum in OutPointEffectNode, which is no base of this class, so
        /// values need a cast between them.
        /// </summary>
        public enum RangeType { Point, Row, Team, Center }
        public enum StretchMode { Stretch_Default, Stretch_XYZ, Stretch_XZ, Stretch_XY, Stretch_X, Stretch_Y, Stretch_Z, Stretch_None }

        public RangeType CreatePoint;
        /// <summary>
        /// Stored on its own here, so changing CreatePoint to Row leaves it true.
        /// </summary>
        public bool NeedClone = true;
        public bool flipFlying, forceGround;
        /// <summary>
        /// Without this initial value the field would start at Stretch_Default, the member numbered
        /// 0.
        /// </summary>
        public StretchMode stretch = StretchMode.Stretch_Z;
        /// <summary>
        /// Only destPoint gets the initial value; sourcePoint starts at zero, so the two begin 5
        /// apart along z.
        /// </summary>
        public Vector3 sourcePoint, destPoint = new(0, 0, 5);
        public string StartBone;
        public bool overrideY;
        public Transform FixTarget;
        public Vector3 MirrorFix;
        public bool PreviewTrack;
    }

    public OutBodyOutEffectNode[] bodyEffects = [];
    public OutSourceEffectNode[] sourceEffects = [];
    public OutDestEffectNode[] destEffects = [];
    public OutFlyOutEffectNode[] flyEffects = [];
}
