/*
 * Turns a parsed content tree into a timeline with its tracks and clips. Read makes the timeline,
 * ReadTracks walks the list and calls itself for groups, and ReadClip makes each clip's asset,
 * fills it and places it on its track. Clips that a track cannot take and speeds out of range are
 * reported through the source's fault, and reading goes on.
 */
using System.IO;

namespace Engine;

/// <summary>
/// Reads ".timeline" files: <c>tracks</c> of a class (<c>type</c>) with their <c>clips</c>, or groups of tracks. A clip has
/// <c>at</c>, <c>lasts</c> and <c>speed</c>; all else are fields of its class or of its template.
/// </summary>
sealed class TimelineReader : AssetReader
{
    static readonly string[] ofTracks = ["type", "name", "clips"], ofClips = ["at", "lasts", "speed"];

    public override string ending => ".timeline";

    public override EngineObject Read(AssetSource source)
    {
        var timeline = new Timeline { name = Path.GetFileNameWithoutExtension(source.path), length = source.node["length"].Float() };
        ReadTracks(source.node["tracks"], timeline, null, source);
        return timeline;
    }

    static void ReadTracks(ContentNode list, Timeline timeline, GroupTrack group, AssetSource source)
    {
        foreach ((_, ContentNode node) in list.items)
        {
            if (node["group"].exists)
            {
                ReadTracks(node["tracks"], timeline, timeline.Add(new GroupTrack { name = node["group"].Text() }, group), source);
                continue;
            }
            // An entry whose type gives no track class is passed over together with its clips.
            if (source.values.TypeOf(node, typeof(TimelineTrack)) is not { } type) continue;
            var track = (TimelineTrack)StoredType.Make(type);
            track.name = node["name"].Text(type.Name);
            source.values.Fill(track, node, ofTracks);
            source.values.Finish(track, node);
            timeline.Add(track, group);
            foreach ((_, ContentNode clip) in node["clips"].items) ReadClip(clip, track, source);
        }
    }

    static void ReadClip(ContentNode node, TimelineTrack track, AssetSource source)
    {
        // Reported once for each clip; the track itself stays in the timeline.
        if (track.clipType is null) { source.fault(node.where + ": " + track.GetType().FullName + " takes no clips"); return; }
        var asset = (ClipAsset)StoredType.Make(track.clipType);
        // Found by the field's name, so a clip class without a public "template" field gets null
        // and takes all settings itself.
        object template = track.clipType.GetField("template")?.GetValue(asset);
        StoredType own = StoredType.Of(track.clipType);
        // Most settings stand in the template; authors need not know.
        ContentNode forAsset = new() { where = node.where }, forTemplate = new() { where = node.where };
        foreach ((string name, ContentNode value) in node.items)
            if (!ofClips.Contains(name)) (template is null || own.Find(name) is not null ? forAsset : forTemplate).Add(name, value);
        source.values.Fill(asset, forAsset);
        source.values.Finish(asset, forAsset);
        if (template is not null)
        {
            source.values.Fill(template, forTemplate);
            source.values.Finish(template, forTemplate);
        }

        double speed = node["speed"].Float(1);
        if (node["speed"].exists && (asset.clipCaps & ClipCaps.Speed) == 0) source.fault(node["speed"].where + ": clips of the kind " + track.clipType.Name + " keep the speed of their timeline");
        // Replaced before the division below, which needs a speed above 0.
        if (speed <= 0) { source.fault(node["speed"].where + ": a speed is above 0"); speed = 1; }
        // Without a written length the speed shortens or stretches the asset's own: 6 seconds at
        // speed 2 last 3.
        double lasts = node["lasts"].exists ? node["lasts"].Float() : asset.ownLength / speed;
        track.Add(asset, node["at"].Float(), lasts).timeScale = speed;
    }
}
