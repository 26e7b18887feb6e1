/*
 * Looks at each component below a file's roots, on inactive objects too, and collects the clips it
 * plays through Played. For each event of those clips, some component on the same object must have
 * the method or be an IClipListener, which passes for any name.
 */
using System.Reflection;

namespace Packer;

/// <summary>Each event of a clip has a method on at least one component of every object that plays the clip.</summary>
sealed class ClipEvents : Rule
{
    public override void File(CheckedFile file, CheckedContent content, Action<string> fault)
    {
        foreach (GameObject root in file.roots)
            foreach (Component part in root.GetComponentsInChildren<Component>(true))
                foreach (Clip clip in Played(part).Distinct())
                    foreach (ClipEvent e in clip.events)
                        if (!part.GetComponents<Component>().Any(c => c is IClipListener || CallByName.Find(c.GetType(), e.method, true) is not null))
                            fault(WhereOf(clip, e, content) + ": nothing on '" + part.name + "', which plays this clip, has a method '" + e.method + "'" + Hint(part, e.method));
    }

    /// <summary>
    /// The single clip may also stand in the list, so doubles can occur; File drops them.
    /// </summary>
    static IEnumerable<Clip> Played(Component part) =>
        part is ClipPlayer player ? player.clips.Append(player.clip).Where(c => c != null)
        : part is Animator animator && animator.plan != null ? animator.plan.layers.SelectMany(l => l.states).Select(s => s.clip).Where(c => c != null)
        : [];

    /// <summary>
    /// DeclaredOnly leaves inherited methods out of the suggestions.
    /// </summary>
    static string Hint(Component part, string method) => Nearest.Hint(method, part.GetComponents<Component>().Where(c => c is not (Transform or IAnimated))
        .SelectMany(c => c.GetType().GetMethods(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.DeclaredOnly)).Select(m => m.Name));

    /// <summary>
    /// With several events of one method the first one's place is told; with no match, the clip's
    /// name.
    /// </summary>
    static string WhereOf(Clip clip, ClipEvent e, CheckedContent content)
    {
        ContentNode written = content.FileOf(clip)?.packed.node["events"] ?? ContentNode.Missing;
        return written.items.Select(i => i.value["call"]).FirstOrDefault(c => c.text == e.method)?.where ?? clip.name;
    }
}
