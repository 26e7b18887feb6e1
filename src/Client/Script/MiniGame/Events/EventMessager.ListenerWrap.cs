/*
 * Holds one event's listeners in a pooled list that may change while Fire walks it. EventMessager
 * adds, removes and sends through this class and gives it up with Recycle. As long as a Fire is
 * running, Remove only blanks entries; the outermost Fire then tidies the list and, if Recycle
 * came in the meantime, returns the wrap to the pool.
 */
namespace vusk.MiniGameBase;

public partial class EventMessager
{
    /// <summary>The listeners of one event. While they are called, removed ones stay in the list as null.</summary>
    public class ListenerWrap : IPoolable
    {
        LinkedList<OnEvent> mEventList;
        /// <summary>
        /// The first counts entries that are not null, the second the Fire calls in progress, which
        /// may be nested.
        /// </summary>
        int listeners, firing;
        bool isUnwanted;

        public bool IsEmpty() => listeners == 0;

        public bool Add(OnEvent listener)
        {
            mEventList ??= ObjectPool.AcquireLinkedList<OnEvent>();
            if (mEventList.Contains(listener)) return false;
            mEventList.AddLast(listener);
            listeners++;
            return true;
        }

        public void Remove(OnEvent listener)
        {
            if (mEventList?.Find(listener) is { } node) Remove(node);
        }

        public void RemoveAll()
        {
            for (LinkedListNode<OnEvent> node = mEventList?.First, next; node is not null; node = next)
            {
                // Read before the removal, which may unlink the node and so clear its Next.
                next = node.Next;
                if (node.Value is not null) Remove(node);
            }
        }

        void Remove(LinkedListNode<OnEvent> node)
        {
            listeners--;
            // Unlinking the node that Fire stands on would end its walk early.
            if (firing > 0) node.Value = null;
            else mEventList.Remove(node);
        }

        public bool Fire(int key, object param)
        {
            if (mEventList is null) return false;
            firing++;
            // One that registers itself anew stands at the end again, and would be called for ever.
            HashSet<OnEvent> called = ObjectPool.AcquireSet<OnEvent>();
            // A listener that throws must not leave firing raised, or later removals would only
            // blank entries.
            try
            {
                for (LinkedListNode<OnEvent> node = mEventList.First; node is not null; node = node.Next)
                    if (node.Value is { } listener && called.Add(listener)) listener(key, param);
            }
            finally
            {
                ObjectPool.Release(called);
                if (--firing == 0) Tidy();
            }
            return true;
        }

        /// <summary>
        /// With 3 nodes and 1 listener left, the loop takes out the two nulls.
        /// </summary>
        void Tidy()
        {
            while (mEventList.Count > listeners) mEventList.Remove((OnEvent)null);
            if (isUnwanted) ObjectPool.Release(this);
        }

        /// <summary>Goes back to the pool, after the last call that still walks the list.</summary>
        internal void Recycle()
        {
            // Comes first, so that a Fire still under way calls none of the remaining listeners.
            RemoveAll();
            if (firing > 0) isUnwanted = true;
            else ObjectPool.Release(this);
        }

        public void Init()
        {
            mEventList?.Clear();
            listeners = 0;
            isUnwanted = false;
        }

        public void Reset()
        {
            if (mEventList is not null) ObjectPool.Release(mEventList);
            mEventList = null;
        }
    }
}
