/*
 * Dumps what a scene holds as text: objects waiting for their first update, objects being updated,
 * then event handlers by event type. MemoryReport opens the writer that the other methods share
 * through fs, so they work only while it runs. Each part lists its entries first and counts them
 * afterwards.
 */
using System.IO;
using System.Text;

namespace Quenmoor;

/// <summary>Writes the objects and event handlers of a scene to a file, one by one and counted by class.</summary>
public class MemoryDetector(List<SceneObject> preContainer, IIndexContainer<SceneObject> updateContainer, EventLoop loop) : IMemoryDetector
{
    StreamWriter fs;

    public void MemoryReport(string filePath)
    {
        // An existing file is overwritten. GB2312 is taken from the code pages provider, as .NET
        // does not offer it by default.
        using (fs = new StreamWriter(filePath, false, CodePagesEncodingProvider.Instance.GetEncoding("GB2312")) { NewLine = "\r\n" })
        {
            WriteObjects();
            WriteEvents();
        }
    }

    void WriteObjects()
    {
        var waiting = new List<SceneObjectDetail>();
        fs.WriteLine("PreContainer:");
        // The count is read before Write adds to the list, so the numbers run 0, 1, 2.
        foreach (SceneObject obj in preContainer) Write(obj, waiting.Count, waiting);
        fs.WriteLine();
        var updated = new List<SceneObjectDetail>();
        fs.WriteLine("UpdateContainer:");
        foreach (SceneObject obj in updateContainer) Write(obj, obj.m_innerUpdateIndex, updated);
        fs.WriteLine();
        WriteCounts("PreContainer统计信息：", waiting);
        WriteCounts("UpdateContainer统计信息：", updated);
    }

    void Write(SceneObject obj, int number, List<SceneObjectDetail> details)
    {
        var detail = new SceneObjectDetail(obj.GetType());
        fs.WriteLine("[" + number + "]:" + detail.desc);
        details.Add(detail);
    }

    void WriteCounts(string title, List<SceneObjectDetail> details)
    {
        fs.WriteLine(title);
        // Records compare by value, here by type, so objects of one class fall into one group.
        foreach (IGrouping<SceneObjectDetail, SceneObjectDetail> same in details.GroupBy(detail => detail))
            fs.WriteLine(same.Key.desc + " Count:" + same.Count());
        fs.WriteLine();
    }

    void WriteEvents()
    {
        fs.WriteLine("EventLoop：");
        foreach ((Type type, Action<BaseEvent> handlers) in loop.m_funArr)
        {
            fs.WriteLine("EventType : " + type.FullName);
            // One delegate can hold several handlers. Target is null for a static method, which
            // leaves the type blank.
            foreach ((int number, Delegate handler) in handlers.GetInvocationList().Index())
                fs.WriteLine("[" + number + "] Type:" + handler.Target?.GetType().FullName + " Method:" + handler.Method.Name);
            fs.WriteLine();
        }
        fs.WriteLine("EventLoop统计信息：");
        foreach ((Type type, Action<BaseEvent> handlers) in loop.m_funArr)
            fs.WriteLine("EventType:" + type.FullName + " Count:" + handlers.GetInvocationList().Length);
        fs.WriteLine();
    }
}
