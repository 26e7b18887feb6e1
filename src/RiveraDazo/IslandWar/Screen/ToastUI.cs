/*
 * Toast queues a text and Next starts it if fewer than mMaxCount items are flying; otherwise it
 * waits until OnItemEnd frees an item. Items go round between mItemPool and mItemQueue, and the
 * group is hidden once nothing flies or waits.
 */
using RiveraDazo.Kits;

namespace IslandVaz;

/// <summary>Short messages that fly over the screen, a few at a time.</summary>
public class ToastUI : LevelPart<ToastUI>
{
    public CanvasGroup mCurGroup;

    /// <summary>The first one, and what the others are copied from.</summary>
    public ToastItemUI mToastItem;
    public int mMaxCount;

    Queue<string> mTipQueue;
    Queue<ToastItemUI> mItemQueue, mItemPool;

    public override void Awake()
    {
        base.Awake();
        mTipQueue = new Queue<string>();
        mItemQueue = new Queue<ToastItemUI>();
        mItemPool = new Queue<ToastItemUI>([mToastItem]);
        mCurGroup.SetGroupVisible(false);
    }

    public void Toast(string str)
    {
        if (!mCurGroup.IsGroupVisible()) mCurGroup.SetGroupVisible(true);
        mTipQueue.Enqueue(str);
        Next();
    }

    void Next()
    {
        if (mItemQueue.Count >= mMaxCount) return;
        if (!mItemPool.TryDequeue(out ToastItemUI item))
        {
            item = Copy(mToastItem, mToastItem.transform.parent);
            item.transform.localScale = Vector3.one;
        }
        mItemQueue.Enqueue(item);
        // Takes a text unasked, so callers must see to it that one is waiting.
        item.Play(mTipQueue.Dequeue(), OnItemEnd);
    }

    void OnItemEnd()
    {
        // The callback does not say which item ended, so this relies on items ending in the order
        // they began, as equally long clips do.
        ToastItemUI item = mItemQueue.Dequeue();
        item.Hide();
        mItemPool.Enqueue(item);
        if (mTipQueue.Count > 0) Next();
        else if (mItemQueue.Count == 0) mCurGroup.SetGroupVisible(false);
    }
}
