namespace vuskDaroRavuve.Scripts.Framework.Tools.MultitHread;

public struct DelayedQueueItem
{
    public float time;
    public Action action;
}
