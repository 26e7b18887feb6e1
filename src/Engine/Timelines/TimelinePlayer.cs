/*
 * Steps registered directors in two passes: waiting ones may start first, then the graphs present
 * at that moment are copied to a second list and advanced. The copy lets callbacks add or remove
 * directors while the graphs run.
 */
namespace Engine;

/// <summary>Moves all timelines on, once a frame.</summary>
static class TimelinePlayer
{
    static readonly List<TimelineDirector> working = new();
    static readonly List<TimelineGraph> running = new();

    public static void Add(TimelineDirector director) => working.Add(director);
    public static void Remove(TimelineDirector director) => working.Remove(director);

    public static void Advance()
    {
        int count = working.Count;
        // The count is taken beforehand, so directors added meanwhile wait; the second test covers
        // a list that shrinks.
        for (int i = 0; i < count && i < working.Count; i++) working[i].PlayIfWaiting();
        // What callbacks start in this phase begins in the next.
        foreach (TimelineDirector director in working)
            if (director.graph is { } graph) running.Add(graph);
        foreach (TimelineGraph graph in running)
        {
            TimelineDirector director = graph.director;
            // An earlier callback may have ended or replaced this graph.
            if (director.graph != graph) continue;
            PlayScope before = PlayScope.current;
            PlayScope.current = director.owner;
            try { director.Advance(); }
            catch (Exception e) { Log.Exception(e, director); }
            finally { PlayScope.current = before; }
        }
        running.Clear();
    }

    public static void Reset()
    {
        working.Clear();
        running.Clear();
    }
}
