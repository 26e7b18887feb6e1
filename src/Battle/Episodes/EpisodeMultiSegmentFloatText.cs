namespace Ostrel.Battle;

/// <summary>A text that counts on with every hit.</summary>
[ScriptSlots]
public class EpisodeMultiSegmentFloatText : Episode
{
    [ScriptSlots]
    public class SegmentInfo
    {
        public uint caster;
        public string style;
        public string multiStyle;
        public string text;
        public float delay;
        public Vector2 offset;
    }

    public void AppendSegment(SegmentInfo segmentInfo, int segment) { }
}
