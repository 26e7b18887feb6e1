// The library under the names of the maze game: an older copy. It looks for everything in the whole scene, and its bus takes any
// object as a subscriber. Path settings, levels, texts and input are the game's own.
using System;
using System.Collections.Generic;
using System.Linq;
using System.Threading.Tasks;
using RiveraDazo.Kits.Vorrik;
using RiveraDazo.Kits.Vorrik.Tutorial;
using Stateless;

namespace RiveraDazo.Kelbrin
{
    public sealed class Copy : ICopy
    {
        public static Reach managers => Reach.Scene;
        public static Reach instances => Reach.Scene;
        public static bool searchesScene => true;
    }

    public class KelbrinGameEntry : VorqGameEntry<Copy>;

    public class KelbrinGameEntryGenFromPrefab : VorqGameEntryGenFromPrefab<Copy>
    {
        public override void Start()
        {
            // A reference without an asset stands for nothing.
            list.RemoveAll(refer => string.IsNullOrEmpty(refer.guid));
            base.Start();
        }
    }

    [Serializable] public class PlayerData : Kits.Vorrik.PlayerData;

    public class RandomHelper : Kits.Vorrik.RandomHelper;
    public class MathfHelper : Kits.Vorrik.MathfHelper;
    public class ScrptsOrderAttribute(EScriptsOrder order, int plus = 0) : Kits.Vorrik.ScrptsOrderAttribute(order, plus);
}

namespace RiveraDazo.Kelbrin.Refer
{
    [Serializable]
    public class VorqReferObject : Kits.Vorrik.Refer.VorqReferObject
    {
        /// <summary>The asset's id, as this game's tables spell it.</summary>
        public string guild { get => guid; set => guid = value; }
    }

    /// <summary>References to assets. They may come through the host's loader.</summary>
    public class VorqReferSo : DataAsset
    {
        public List<VorqReferObject> list = new();

        public string GetAssetBundlePath(string name) => list.Find(refer => refer.name == name)?.assetBundlePath;
    }
}

namespace RiveraDazo.Kelbrin.Vorrik
{
    public class VorqGame : VorqGame<Copy>
    {
        // One list for all roots of this game.
        public static new event Action onUpdate, onFixedUpdate;

        public override void Update() => onUpdate?.Invoke();
        public override void FixedUpdate() => onFixedUpdate?.Invoke();
    }

    public interface IVorqSingleton : Kits.Vorrik.IVorqSingleton;
    public interface IVorqAsync : Kits.Vorrik.IVorqAsync;

    public abstract class VorqMono : VorqMono<Copy>
    {
        public override void OnDestroy() => LeaveBus();
    }

    public abstract class VorqMonoAsync : VorqMonoAsync<Copy>;

    public abstract class VorqMonoSingleton<T> : VorqMonoSingleton<Copy, T> where T : VorqMonoSingleton<Copy, T>
    {
        public void SetGameObjectName() => SyncName();
    }

    public class DelegateMgr : DelegateMgr<Copy>
    {
        /// <summary>Any object as a subscriber.</summary>
        sealed class Subscriber(EngineObject compId) : IEventSuber
        {
            public bool isEventSuber { get; set; }
            public int GetSuberId() => compId.instanceId;
        }

        public void Sub<T>(EngineObject compId, Action<T> action, string extraKey = null, EngineObject targerId = null) => Sub(new Subscriber(compId), action, extraKey, targerId);
        public void Sub<T>(EngineObject compId, Func<T, Task> action, string extraKey = null, EngineObject targerId = null) => Sub(new Subscriber(compId), action, extraKey, targerId);
        public void UnSub<T>(EngineObject compId, Delegate action, string extraKey = null, EngineObject targerId = null) => UnSub<T>(new Subscriber(compId), action, extraKey, targerId);
        public void UnSubAll(EngineObject compId) => UnSubAll(new Subscriber(compId));

        /// <summary>A subscriber has one action a key; the first stays.</summary>
        public void SubAcion(EngineObject compId, Action action, string key = null, EngineObject targerId = null)
        {
            var suber = new Subscriber(compId);
            if (!HasAction(suber, key, targerId)) SubAcion(suber, action, key, targerId);
        }

        /// <summary>Whatever action is named, the one under the key goes.</summary>
        public void UnSubAction(EngineObject compId, Delegate action, string key = null, EngineObject targerId = null) => DropAction(new Subscriber(compId), key, targerId);
    }

    public class AllDelegate : Kits.Vorrik.AllDelegate;
    public class FpsMgr : FpsMgr<Copy>;
    [Serializable] public class UDictionary<TKey, TValue> : Kits.Vorrik.UDictionary<TKey, TValue>;

    /// <summary>Its templates may come through the host's loader, and the game waits for them.</summary>
    public class VorqPoolMgr : VorqPoolMgr<Copy>
    {
        Kits.Vorrik.VorqLoadingHelper _vorqLoadingHelper;

        public List<Kits.Vorrik.VorqLoadingRefer> loadingList => _vorqLoadingHelper?.loadingList;

        public override void Awake()
        {
            _vorqLoadingHelper = new();
            if (poolRefer is Refer.VorqReferSo wanted)
                foreach (Refer.VorqReferObject refer in wanted.list.Where(refer => !string.IsNullOrEmpty(refer.guild)))
                    refer.InitRefer(_vorqLoadingHelper.NewLoadingRefer(), found => poolOjectList.Add(new Kits.Vorrik.VorqPooledObject { go = found as GameObject, prefabName = refer.name }));
            StartTask(Load());
        }

        System.Collections.IEnumerator Load()
        {
            if (_vorqLoadingHelper.loadingList.Count > 0) yield return _vorqLoadingHelper.WaitAllLoaded(GetType().Name);
            _vorqLoadingHelper = null;
            Warm();
        }
    }

    public class VorqPooledObject : Kits.Vorrik.VorqPooledObject;
    public class VorqObjectPool<T>(Func<T> factoryFunc, int initialSize) : Kits.Vorrik.VorqObjectPool<T>(factoryFunc, initialSize);
    public class VorqObjectPoolContainer<T> : Kits.Vorrik.VorqObjectPoolContainer<T>;
    public class ManualPool<T> : Kits.Vorrik.Pool.ManualPool<Copy, T> where T : class;

    public class VorqLoadingHelper : Kits.Vorrik.VorqLoadingHelper;
    public class VorqLoadingRefer : Kits.Vorrik.VorqLoadingRefer;

    public class EncryptHelper : Kits.Vorrik.EncryptHelper;
    public class JsonHelper : Kits.Vorrik.JsonHelper;
    public class VorqCancellationTokenSource : Kits.Vorrik.VorqCancellationTokenSource;
    public class EnumNameAttribute(string name, params int[] order) : Kits.Vorrik.EnumNameAttribute(name, order);
    public class VorqFieldAttribute(string label) : Kits.Vorrik.VorqFieldAttribute(label);
}

namespace RiveraDazo.Kelbrin.Vorrik.Pool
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

namespace RiveraDazo.Kelbrin.Vorrik.Fsm
{
    public class NFsm<S, T>(S initialState, FiringMode firingMode = FiringMode.Queued) : Kits.Vorrik.Fsm.NFsm<S, T>(initialState, firingMode);
    public class VornFsm<S, T>(S anyState, S initialState, FiringMode firingMode) : Kits.Vorrik.Fsm.VornFsm<S, T>(anyState, initialState, firingMode);
    public class VornFsmEx : Kits.Vorrik.Fsm.VornFsmEx;
    public class VorqFsm(Kits.Vorrik.Fsm.VorqFsmState anyState, Kits.Vorrik.Fsm.VorqFsmState initialState, FiringMode firingMode) : Kits.Vorrik.Fsm.VorqFsm(anyState, initialState, firingMode);
    [Serializable] public class VorqFsmState : Kits.Vorrik.Fsm.VorqFsmState;
    public class VorqFsmSo : Kits.Vorrik.Fsm.VorqFsmSo;
    [Serializable] public class VorqFsmWrapper : Kits.Vorrik.Fsm.VorqFsmWrapper;
}

namespace RiveraDazo.Kelbrin.Tutorial
{
    [Serializable] public class TutorialStep : TutorialStep<Copy>;
    public class TutorialSo : TutorialSo<Copy>;
    public class Tutorial : Tutorial<Copy>;
    public class TutorialMgr : TutorialMgr<Copy>;
    public class TutorialModule_Arrow : TutorialModule_Arrow<Copy>;
    public class TutorialModule_Highlighter : TutorialModule_Highlighter<Copy>;
    public class TutorialModule_Popup : TutorialModule_Popup<Copy>;
}

namespace RiveraDazo.Kelbrin.Vorrik.MonoFunc
{
    public class VorqFunc_PointerClick : Kits.Vorrik.MonoFunc.VorqFunc_PointerClick;
    public class VorqFunc_PointerMove : Kits.Vorrik.MonoFunc.VorqFunc_PointerMove;
    public class VorqFunc_Drag : Kits.Vorrik.MonoFunc.VorqFunc_Drag;
    public class VorqFunc_OnCollideEnter : Kits.Vorrik.MonoFunc.VorqFunc_OnCollideEnter;
    public class VorqFunc_OnCollideStay : Kits.Vorrik.MonoFunc.VorqFunc_OnCollideStay;
    public class VorqFunc_OnCollideExit : Kits.Vorrik.MonoFunc.VorqFunc_OnCollideExit;
    public class VorqFunc_OnCollideEnter2D : Kits.Vorrik.MonoFunc.VorqFunc_OnCollideEnter2D;
    public class VorqFunc_OnCollideStay2D : Kits.Vorrik.MonoFunc.VorqFunc_OnCollideStay2D;
    public class VorqFunc_OnCollideExit2D : Kits.Vorrik.MonoFunc.VorqFunc_OnCollideExit2D;
    public class VorqFunc_OnTriggerEnter : Kits.Vorrik.MonoFunc.VorqFunc_OnTriggerEnter;
    public class VorqFunc_OnTriggerStay : Kits.Vorrik.MonoFunc.VorqFunc_OnTriggerStay;
    public class VorqFunc_OnTriggerExit : Kits.Vorrik.MonoFunc.VorqFunc_OnTriggerExit;
    public class VorqFunc_OnTriggerEnter2D : Kits.Vorrik.MonoFunc.VorqFunc_OnTriggerEnter2D;
    public class VorqFunc_OnTriggerStay2D : Kits.Vorrik.MonoFunc.VorqFunc_OnTriggerStay2D;
    public class VorqFunc_OnTriggerExit2D : Kits.Vorrik.MonoFunc.VorqFunc_OnTriggerExit2D;
}
