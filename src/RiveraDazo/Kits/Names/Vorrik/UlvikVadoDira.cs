// The library under the names of the worm game. VorqLevelMgr and VorqSfxMgr are classes of the game itself, over the shared
// ones. Its progress manager implements IForceFail and IRunStart: the host's forced loss and the first tap reach it so.
using System;
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.UlvikVadoDira
{
    public sealed class Copy : ICopy { public static float presetGap => 0.15f; }

    public class VorqGameEntry : VorqGameEntry<Copy>;
    public class VorqGameEntryGenFromPrefab : VorqGameEntryGenFromPrefab<Copy>;

    public class VorqLevel : VorqLevel<Copy>;
    public class VorqLocalizeMgr : VorqLocalizeMgr<Copy>;
    public class VorqLocalizer : VorqLocalizer<Copy>;
    public class InputMgr : InputMgr<Copy>;
    public class VibrationMgr : VibrationMgr<Copy, HapticType>;
    public enum HapticType { None = -1, Selection, Success, Warning, Failure, LightImpact, MediumImpact, HeavyImpact, RigidImpact, SoftImpact }

    public class VorqGamePath : VorqGamePath<Copy>
    {
        public const string GameName = "UlvikVadoDira", EOPOutlineFill = "Hidden/RiveraDazo/UlvikVadoDira/EPO/Fill/";
    }

    [Serializable] public class PlayerData : Kits.Vorrik.PlayerData;
}

namespace RiveraDazo.UlvikVadoDira.Refer
{
    [Serializable] public class VorqReferObject : Kits.Vorrik.Refer.VorqReferObject;
    public class VorqReferSo : Kits.Vorrik.Refer.VorqReferSo;
}

namespace RiveraDazo.UlvikVadoDira.Vorrik
{
    public class VorqGame : VorqGame<Copy>
    {
        /// <summary>A manager of this root, whichever is the current one.</summary>
        public Component GetMgrByName2(string name)
        {
            if (mgrDict.TryGetValue(name, out Kits.Vorrik.IVorqSingleton manager)) return manager as Component;
            Log.Warning("mgr not exist : " + name);
            return null;
        }
    }

    public interface IEventSuber : Kits.Vorrik.IEventSuber;
    public interface IVorqSingleton : Kits.Vorrik.IVorqSingleton;
    public interface IVorqAsync : Kits.Vorrik.IVorqAsync;

    public abstract class VorqMono : VorqMono<Copy>;
    public abstract class VorqMonoAsync : VorqMonoAsync<Copy>;
    public abstract class VorqMonoSingleton<T> : VorqMonoSingleton<Copy, T> where T : VorqMonoSingleton<Copy, T>;

    public class DelegateMgr : DelegateMgr<Copy>;
    public class AllDelegate : Kits.Vorrik.AllDelegate;
    public class FpsMgr : FpsMgr<Copy>;
    public class VorqPlugin : Kits.Vorrik.VorqPlugin;
    [Serializable] public class UDictionary<TKey, TValue> : Kits.Vorrik.UDictionary<TKey, TValue>;

    public class VorqPoolMgr : VorqPoolMgr<Copy>;
    public class VorqPooledObject : Kits.Vorrik.VorqPooledObject;
    public class VorqObjectPool<T>(Func<T> factoryFunc, int initialSize) : Kits.Vorrik.VorqObjectPool<T>(factoryFunc, initialSize);
    public class VorqObjectPoolContainer<T> : Kits.Vorrik.VorqObjectPoolContainer<T>;
    public class ManualPool<T> : Kits.Vorrik.Pool.ManualPool<Copy, T> where T : class;

    public class VorqLoadingHelper : Kits.Vorrik.VorqLoadingHelper;
    public class VorqLoadingRefer : Kits.Vorrik.VorqLoadingRefer;
    public class VorqReferCollection : Kits.Vorrik.VorqReferCollection;
    [Serializable] public class VorqReferCollectionData : Kits.Vorrik.VorqReferCollectionData;
    public class VorqReferCollectionDataComparer : Kits.Vorrik.VorqReferCollectionDataComparer;
}

namespace RiveraDazo.UlvikVadoDira.Vorrik.Pool
{
    public interface IPoolable : Kits.Vorrik.Pool.IPoolable;
    public class GenericPool<T> : Kits.Vorrik.Pool.GenericPool<Copy, T> where T : class, Kits.Vorrik.Pool.IPoolable;
    public class VorqListPool<T> : Kits.Vorrik.Pool.VorqListPool<Copy, T>;
    public class QueuePool<T> : Kits.Vorrik.Pool.QueuePool<Copy, T>;
    public class StackPool<T> : Kits.Vorrik.Pool.StackPool<Copy, T>;
    public class HashSetPool<T> : Kits.Vorrik.Pool.HashSetPool<Copy, T>;
    public class ArrayPool<T> : Kits.Vorrik.Pool.ArrayPool<Copy, T>;
    public class DictionaryPool<K, V> : Kits.Vorrik.Pool.DictionaryPool<Copy, K, V>;

    public class XListPool : Kits.Vorrik.Pool.Pooled<Copy>;
    public class XQueuePool : Kits.Vorrik.Pool.Pooled<Copy>;
    public class XStackPool : Kits.Vorrik.Pool.Pooled<Copy>;
    public class XHashSetPool : Kits.Vorrik.Pool.Pooled<Copy>;
    public class XArrayPool : Kits.Vorrik.Pool.Pooled<Copy>;
    public class XDictionaryPool : Kits.Vorrik.Pool.Pooled<Copy>;
}
