namespace Ostrel.Battle;

/// <summary>How a floating text looks, moves and ends.</summary>
[ScriptSlots]
public class BattleFloatTextStyle : DataAsset
{
    public enum PlayerProperty { Unknown, HP, Segment }

    /// <summary>The size of a text up to a value.</summary>
    [Serializable]
    public class ScaleRange
    {
        public float max = 1, scale = 1;
    }

    [Serializable]
    public class ScaleInfo
    {
        public PlayerProperty playerProperty;
        public bool enable;

        /// <summary>The first that reaches far enough counts, else the last one.</summary>
        public ScaleRange[] scaleRanges = [];
    }

    public enum AnimationDuration
    {
        /// <summary>The text ends with its clip.</summary>
        Animation,
        /// <summary>It holds the clip's last pose until its time is over.</summary>
        FixedTime,
    }

    [Serializable]
    public class AnimationInfo
    {
        public AnimationDuration durationType;

        /// <summary>Seconds from the start of the clip; -1 keeps the text.</summary>
        public float duration = 1;
    }

    /// <summary>What requests name it by.</summary>
    public string styleName;

    // Kept for whoever reads it: texts have the font of their template.
    public Font font;

    /// <summary>Played on the first child of the text's object.</summary>
    public Clip animation;

    /// <summary>0 keeps the template's.</summary>
    public int fontSize;
    public FontStyle fontStyle;

    /// <summary>Of numbers, at the top and at the foot.</summary>
    public Color color = Color.white, color2 = Color.white;
    public TextType type;
    public ScaleInfo[] scaleInfos = [];
    [Stored] Vector3 scale = Vector3.one;

    /// <summary>The picture that stands with the text; empty for none.</summary>
    public string identifyingName;
    public AnimationInfo animationInfo = new();

    public Vector3 Scale { get => scale; set => scale = value; }
}
