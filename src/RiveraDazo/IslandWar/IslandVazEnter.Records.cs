namespace IslandVaz;

public partial class IslandVazEnter
{
    /// <summary>What the game changes outside of itself. This one changes nothing.</summary>
    readonly List<IRecord> mRecords = new();

    interface IRecord
    {
        void Reset();
    }

    /// <summary>Whether two layers touch, and how it was before.</summary>
    sealed class CollisionItem : IRecord
    {
        readonly int a, b;
        readonly bool oldVal;

        /// <param name="newVal">True: they ignore each other.</param>
        public CollisionItem(int a, int b, bool newVal)
        {
            (this.a, this.b) = (a, b);
            oldVal = !Physics.LayersTouch(a, b);
            Physics.SetLayersTouch(a, b, !newVal);
        }

        public void Reset() => Physics.SetLayersTouch(a, b, !oldVal);
    }

    /// <summary>A setting of the client that the game changes, and its value before.</summary>
    sealed class SettingItem<T> : IRecord
    {
        readonly T mOldVal;
        readonly Action<T> mSetFunc;

        public SettingItem(Func<T> recordFunc, Action<T> setFunc, T newVal)
        {
            mOldVal = recordFunc();
            mSetFunc = setFunc;
            setFunc(newVal);
        }

        public void Reset() => mSetFunc(mOldVal);
    }

    void ResetRecords()
    {
        foreach (IRecord record in mRecords) record.Reset();
        mRecords.Clear();
    }
}
