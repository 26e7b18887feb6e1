namespace vuskDaroRavuve.Scripts.Framework.Tools.MultitHread;

public static class GcCollect
{
    public static void gc() => Loom.RunAsync(GC.Collect);
}
