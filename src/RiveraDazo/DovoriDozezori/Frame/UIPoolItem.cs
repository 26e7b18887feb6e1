/*
 * Remembers the index that Init hands it; its three lifecycle hooks are empty overrides.
 */
using DovoriDozezoriEnter.Pellmark.Pool;

namespace DovoriDozezoriEnter;

public class UIPoolItem : Pooled_BehaviorUnit
{
    public int index;

    public void Init(int index) => this.index = index;

    protected override void OnInitFirst() { }
    protected override void OnInitSecond() { }
    protected override void OnUpdate() { }
}
