/*
 * Builds a Clip from a parsed content tree: tracks first, then events, then the length. Keys that
 * hold a reference become steps of their track, while numbers and truth values become points of
 * its curve. The latest time among keys and events is gathered on the way and serves as the length
 * when the file gives none.
 */
using System.Globalization;

namespace Engine;

/// <summary>
/// Reads ".anim" files: <c>length</c>, <c>loop</c>, <c>tracks</c> with keys [time, value] or [time, value, in slope, out
/// slope], and <c>events</c> ({at, call, with}).
/// </summary>
sealed class ClipReader : AssetReader
{
    public override string ending => ".anim";

    public override EngineObject Read(AssetSource source)
    {
        ContentNode node = source.node;
        var clip = new Clip { name = System.IO.Path.GetFileNameWithoutExtension(source.path), loop = node["loop"].Bool() };
        float end = 0;
        foreach ((_, ContentNode item) in node["tracks"].items)
        {
            var track = new ClipTrack { path = item["path"].Text(), component = item["component"].Text("Transform"), field = item["field"].Text() };
            bool slopes = true;
            foreach ((_, ContentNode key) in item["keys"].items)
            {
                if (key.items.Count < 2) throw key.Wrong("a key; write [time, value]");
                ContentNode value = key.items[1].value;
                float time = key.items[0].value.Float();
                end = MathF.Max(end, time);
                if (value.reference is not null) track.steps.Add(new ClipTrack.Step { time = time, value = source.find(value, typeof(EngineObject)) });
                else
                {
                    float number = value.text is "true" or "false" ? (value.Bool() ? 1 : 0) : value.Float();
                    // A single key with its own out slope turns smoothing off for the whole track,
                    // so that written slopes are not overwritten.
                    slopes &= key.items.Count < 4;
                    // Truth values change in steps.
                    float flat = value.text is "true" or "false" ? float.PositiveInfinity : 0;
                    track.curve.keys.Add(new Curve.Key(time, number, key.items.Count > 2 ? key.items[2].value.Float() : flat, key.items.Count > 3 ? key.items[3].value.Float() : flat));
                }
            }
            // Keys may stand in any order in the file; they are sorted before the smoothing, which
            // goes by index.
            track.curve.Sort();
            // Smoothing is on by default, but points with an infinite out slope are passed over,
            // so truth values keep their jumps.
            if (slopes && item["smooth"].Bool(true))
                for (int i = 0; i < track.curve.length; i++)
                    if (!float.IsInfinity(track.curve[i].outSlope)) track.curve.SmoothSlopes(i);
            clip.tracks.Add(track);
        }
        foreach ((_, ContentNode item) in node["events"].items)
        {
            ContentNode with = item["with"];
            var e = new ClipEvent { time = item["at"].Float(), method = item["call"].Text(), text = with.Text() };
            // The text is kept in either case. A numeric one also fills both numbers: "3.7" gives
            // real 3.7 and number 3, cut off and not rounded.
            if (with.reference is not null) e.reference = source.find(with, typeof(EngineObject));
            else if (float.TryParse(with.Text(), NumberStyles.Float, CultureInfo.InvariantCulture, out float number)) { e.real = number; e.number = (int)number; }
            // Inserts by time, and events at the same time keep their file order.
            clip.AddEvent(e);
            end = MathF.Max(end, e.time);
        }
        clip.length = node["length"].Float(end);
        return clip;
    }
}
