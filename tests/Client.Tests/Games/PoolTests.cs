/*
 * Checks the pools, the result cache, the binary heap and the enum-keyed dictionary through their
 * public calls. Pools and cached results are reached through static members, so what one test
 * leaves there can outlast it; Coin and Note are private types, which gives each a pool that no
 * other test touches. The heap test keeps a plain list beside the heap, applies each change to
 * both and compares them at the end.
 */
using System.Text;
using Engine.Testing;
using vusk.MiniGameBase;

namespace Client.Tests.Games;

public class PoolTests : EngineTest
{
    class Coin : IPoolable
    {
        /// <summary>
        /// Collects one letter for each call from the pool, so a test sees their order and number.
        /// </summary>
        public string calls = "";
        public void Init() => calls += "i";
        public void Reset() => calls += "r";
    }

    class Note;

    sealed class Element(float score) : IBinaryHeapElement
    {
        public float SortScore { get; set; } = score;
        public int HeapIndex { get; set; }
        /// <summary>
        /// Passes on HeapIndex, so the heap must keep that number current whenever it moves an
        /// element.
        /// </summary>
        public void RebuildHeap<T>(BinaryHeap<T> heap) where T : class, IBinaryHeapElement => heap.RebuildAtIndex(HeapIndex);
    }

    [Fact]
    public void The_last_one_given_back_is_lent_first()
    {
        Coin coin = ObjectPool.Acquire<Coin>(), again = coin;
        ObjectPool.Release(ref coin);
        Assert.Null(coin);
        // The variable is null since the first release. Giving back null must add nothing, or the
        // next Acquire would lend the null instead of the coin.
        ObjectPool.Release(ref coin);
        Assert.Same(again, ObjectPool.Acquire<Coin>());
        // First Acquire "i", Release "r", second Acquire "i"; the release of null leaves no
        // letter.
        Assert.Equal("iri", again.calls);

        List<int> list = ObjectPool.AcquireList<int>();
        list.Add(1);
        ObjectPool.Release(list);
        Assert.Same(list, ObjectPool.AcquireList<int>());
        Assert.Empty(list);

        StringBuilder text = ObjectPool.AcquireStringBuilder().Append("abc");
        Assert.Equal("abc", ObjectPool.ReleaseToString(text));
        Assert.Equal("", ObjectPool.AcquireStringBuilder().ToString());
    }

    [Fact]
    public void Free_ones_are_counted_and_told()
    {
        ObjectPool<Note>.SetMinCount(3);
        ObjectPool<Note>.Capacity = 4;
        // A minimum adds but does not take away: three are free already, so asking for two leaves
        // three.
        ObjectPool<Note>.SetMinCount(2);
        Assert.Equal("Note (Count = 3, Capacity = 4)", ObjectPool<Note>.GetDetails());
        // A capacity below the number of free ones drops the surplus, here one of three.
        ObjectPool<Note>.Capacity = 2;
        Assert.Equal("Note (Count = 2, Capacity = 2)", ObjectPool<Note>.GetDetails());
    }

    [Fact]
    public void A_result_is_kept_for_its_method()
    {
        int calls = 0;
        int Count() => ++calls;
        Assert.Equal(1, ObjectPool.GetCachedResult(Count));
        Assert.Equal(1, ObjectPool.GetCachedResult(Count));
        Assert.Empty(warnings);
        calls = 5;
        Func<int> other = new Counter().Next;
        Assert.Equal(1, ObjectPool.GetCachedResult(other));
        // The same method on another object. A fresh Counter would answer 1 too, so the value
        // proves little; the single warning, which names Next as called before, shows that the
        // cache noticed.
        Assert.Equal(1, ObjectPool.GetCachedResult(new Counter().Next));
        Assert.Contains("GetCachedResult<System.Int32> was previously called on Int32 Next()", Assert.Single(warnings));
    }

    sealed class Counter
    {
        int count;
        public int Next() => ++count;
    }

    [Theory]
    [InlineData(BinaryHeapSortMode.kMin)]
    [InlineData(BinaryHeapSortMode.kMax)]
    public void A_heap_gives_its_elements_in_order_whatever_happened_to_them(BinaryHeapSortMode mode)
    {
        // The fixed seed repeats the same run. 300 elements share 100 possible scores, so ties are
        // certain, and the end compares scores instead of elements.
        var random = new System.Random(5);
        List<Element> all = Enumerable.Range(0, 300).Select(_ => new Element(random.Next(100))).ToList();
        var heap = new BinaryHeap<Element>(all.Take(100).ToArray(), BinaryHeapSortMode.kMin);
        heap.Insert(all.Skip(100).Take(100).ToArray(), BinaryHeapBuildMode.kNLog);
        // Turns the heap, built as kMin, to the order under test; the later inserts and rebuilds
        // must follow the new order.
        heap.Sort(mode);
        foreach (Element e in all.Skip(200)) heap.Insert(e);
        // The cast picks the overload for one element. The heap is used further, so the failed
        // insert must leave its contents whole.
        Assert.Throws<NullReferenceException>(() => heap.Insert((Element)null));

        foreach (Element e in all.Where((_, i) => i % 3 == 0))
        {
            e.SortScore = random.Next(100);
            // A new score does not move the element by itself. Rebuilding after each change means
            // the heap has one misplaced element at a time to put right.
            e.RebuildHeap(heap);
        }
        // The copy is needed because the loop removes from the list it was selected from.
        foreach (Element e in all.Where((_, i) => i % 7 == 0).ToArray())
        {
            Assert.Same(e, heap.GetElement(e.HeapIndex));
            heap.RemoveAt(e.HeapIndex);
            all.Remove(e);
        }
        // Neither call may remove anything. 43 of the 300 are gone, so 257 remain, and 0 and 258
        // lie just outside their positions.
        heap.RemoveAt(0);
        heap.RemoveAt(all.Count + 1);

        var scores = new List<float>();
        while (heap.HasValue()) scores.Add(heap.Pop().SortScore);
        IEnumerable<float> expected = all.Select(e => e.SortScore).Order();
        Assert.Equal(mode == BinaryHeapSortMode.kMin ? expected : expected.Reverse(), scores);
        Assert.Null(heap.Top());
        Assert.Null(heap.Pop());
    }

    [Fact]
    public void Keys_of_an_enumeration_count_as_numbers()
    {
        var names = new EnumDictionary<Enum, string> { [DayOfWeek.Tuesday] = "two" };
        // Tuesday is 2, and its entry is found under a value of another enumeration: the number is
        // the key, not the type.
        Assert.Equal("two", names[BinaryHeapBuildMode.kN]);
        Assert.True(names);
        Assert.Equal(7, new EnumDictionary<DayOfWeek, int> { [DayOfWeek.Friday] = 7 }[DayOfWeek.Friday]);
    }
}
