/*
 * Keeps the values that go with events, by event name, in static dictionaries that each TSelf has
 * for itself. Single values, plain groups and indexed groups have a store each, and a name may
 * hold a single value beside a group. EmitEventData stores its value before it raises, so
 * listeners fetch it from here while they run. A value stays after the raise, until it is
 * overwritten, cleared or disposed.
 */
namespace RiveraDazo.Kits.Tweening;

public abstract partial class NamedEvents<TSelf>
{
    /// <summary>A value of a group. Read as another type than it has, it is that type's default.</summary>
    public struct DataGroup
    {
        public object data;
        public string id;

        public readonly GameObject ToSceneObject() => data as GameObject;
        /// <summary>
        /// Tests the boxed type and converts nothing: a stored 2.5f gives 0 here, and a stored int
        /// 3 gives 0 from ToFloat.
        /// </summary>
        public readonly int ToInt() => data is int value ? value : 0;
        public readonly float ToFloat() => data is float value ? value : 0;
        /// <summary>
        /// Null stays null, but a value that is no string gives an empty text: a stored 5 does not
        /// become "5".
        /// </summary>
        public override readonly string ToString() => data is null ? null : data as string ?? "";
        public readonly bool ToBool() => data is true;
    }

    /// <summary>Values that are found by their id.</summary>
    public struct IndexedDataGroup
    {
        public DataGroup[] data;
        internal object objectData;

        public GameObject ToSceneObject(string id) => Find(id).ToSceneObject();
        public int ToInt(string id) => Find(id).ToInt();
        public float ToFloat(string id) => Find(id).ToFloat();
        public string ToString(string id) => Find(id).ToString();
        public bool ToBool(string id) => Find(id).ToBool();
        public readonly bool IsEmpty() => data is null || data.Length == 0;

        /// <summary>Kept: always null.</summary>
        public readonly object GetObject(string id) => null;

        DataGroup Find(string id)
        {
            // The first entry with the id wins; with no match the default entry makes each reader
            // return its own default.
            DataGroup found = IsEmpty() ? default : data.FirstOrDefault(one => one.id == id);
            // This write to the struct is why the readers that call Find are not readonly.
            objectData = found.data;
            return found;
        }
    }

    static readonly Dictionary<string, object> storage = new();
    static readonly Dictionary<string, object[]> storage2 = new();
    static readonly Dictionary<string, DataGroup[]> storage3 = new();

    /// <summary>
    /// There is one value for each name, so a delayed raise finds whatever was stored last by then.
    /// </summary>
    public static void SetData(string eventName, object data) => storage[eventName] = data;
    public static object GetData(string eventName) => storage.GetValueOrDefault(eventName);

    static DataGroup Read(string eventName) => new() { data = GetData(eventName) };
    public static GameObject GetSceneObject(string eventName) => Read(eventName).ToSceneObject();
    public static int GetInt(string eventName) => Read(eventName).ToInt();
    public static bool GetBool(string eventName) => Read(eventName).ToBool();
    public static float GetFloat(string eventName) => Read(eventName).ToFloat();

    /// <summary>Null only where null was stored.</summary>
    public static string GetString(string eventName) => storage.ContainsKey(eventName) ? Read(eventName).ToString() : "";

    /// <summary>Who raised it last.</summary>
    public static object GetSender(string eventName) => sender.GetValueOrDefault(eventName);

    public static void SetDataGroup(string eventName, object[] data)
    {
        if (IsFree(eventName, storage3)) storage2[eventName] = data;
    }

    /// <summary>
    /// Wraps the values without ids, in a new array at each call. A name without a group gives
    /// null, not an empty array.
    /// </summary>
    public static DataGroup[] GetDataGroup(string eventName) =>
        storage2.TryGetValue(eventName, out object[] group) ? Array.ConvertAll(group, static one => new DataGroup { data = one }) : null;

    public static void SetIndexedDataGroup(string eventName, DataGroup[] data)
    {
        if (IsFree(eventName, storage2)) storage3[eventName] = data;
    }

    /// <summary>
    /// An unknown name gives a struct whose data is null, which IsEmpty catches.
    /// </summary>
    public static IndexedDataGroup GetIndexedDataGroup(string eventName) => new() { data = storage3.GetValueOrDefault(eventName) };

    /// <summary>
    /// Lets a name have only one kind of group. After SetDataGroup on "a", SetIndexedDataGroup on
    /// "a" logs a warning and stores nothing until "a" is disposed; the same kind again replaces
    /// the old group.
    /// </summary>
    static bool IsFree<T>(string eventName, Dictionary<string, T> otherKind)
    {
        if (!otherKind.ContainsKey(eventName)) return true;
        Log.Warning(eventName + " Event name is already in use with DataGroup.");
        return false;
    }

    /// <summary>Forgets single values and senders; groups stay.</summary>
    public static void ClearData()
    {
        storage.Clear();
        sender.Clear();
    }

    /// <summary>
    /// Frees the name for either kind of group; its listeners and its sender stay.
    /// </summary>
    public static void Dispose(string eventName)
    {
        storage.Remove(eventName);
        storage2.Remove(eventName);
        storage3.Remove(eventName);
    }

    public static void DisposeAll()
    {
        ClearData();
        storage2.Clear();
        storage3.Clear();
    }
}
