/// <summary>The subtitles of a film in one language.</summary>
[ScriptSlots]
public class SubtitleData : DataAsset
{
    [Serializable, ScriptSlots]
    public class Data
    {
        /// <summary>Milliseconds of the film.</summary>
        public int start, end;
        public string text;
    }

    /// <summary>None leaves the label its own font, size and style.</summary>
    public Font font;
    public int fontSize;
    public FontStyle fontStyle;
    public string lang;
    public List<Data> data = new();
}
