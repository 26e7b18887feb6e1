// The library under the names of the spilling game. Its level manager is a class of the game itself, over the shared one.
using System;
using RiveraDazo.Kits.Vorrik;
using RiveraDazo.Kits.Vorrik.Tutorial;
using Stateless;

namespace RiveraDazo.UlvikRezurEr
{
    public sealed class Copy : ICopy
    {
        public static Reach managers => Reach.Scene;
        public static Reach instances => Reach.AllBelow;
        public static string noPaths => @"null Assets\RiveraDazo\UlvikRezurEr";
    }

    public class VorqGameEntry : VorqGameEntry<Copy>;
    public class VorqGameEntryGenFromPrefab : VorqGameEntryGenFromPrefab<Copy>;

    public class VorqLevel : VorqLevel<Copy>;
    public class VorqLocalizeMgr : VorqLocalizeMgr<Copy> { protected override string CodeOf(Language language) => "en"; }
    public class VorqLocalizer : VorqLocalizer<Copy>;
    public class InputMgr : InputMgr<Copy>;
    public class VibrationMgr : VibrationMgr<Copy, HapticType>;
    public enum HapticType { None = -1, Selection, Success, Warning, Failure, LightImpact, MediumImpact, HeavyImpact, RigidImpact, SoftImpact }

    public class VorqGamePath : VorqGamePath<Copy>
    {
        public const string GameName = "UlvikRezurEr", EOPOutlineFill = "Hidden/RiveraDazo/UlvikRezurEr/EPO/Fill/";

        public VorqGamePath() => (PoolReferSo, savePath, FolderPath, AssetBundlePrefix) =
            ("Assets/RiveraDazo/UlvikRezurEr/Data/PoolReferSo.asset", "UlvikRezurEr_save", "Assets/RiveraDazo/UlvikRezurEr", "riveradazo/UlvikRezurEr/");
    }

    [Serializable] public class PlayerData : Kits.Vorrik.PlayerData;

    public class RandomHelper : Kits.Vorrik.RandomHelper;
    public class MathfHelper : Kits.Vorrik.MathfHelper;
    public class ScrptsOrderAttribute(EScriptsOrder order, int plus = 0) : Kits.Vorrik.ScrptsOrderAttribute(order, plus);
}

namespace RiveraDazo.UlvikRezurEr.UI
{
    public class VorqSfxMgr : VorqSfxMgr<Copy>;
}

namespace RiveraDazo.UlvikRezurEr.Refer
{
    [Serializable] public class VorqReferObject : Kits.Vorrik.Refer.VorqReferObject;
    public class VorqReferSo : Kits.Vorrik.Refer.VorqReferSo;
}

namespace RiveraDazo.UlvikRezurEr.Vorrik
{
    public class VorqGame : VorqGame<Copy>;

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

    public class EncryptHelper : Kits.Vorrik.EncryptHelper;
    public class JsonHelper : Kits.Vorrik.JsonHelper;
    public class VorqCancellationTokenSource : Kits.Vorrik.VorqCancellationTokenSource;
    public class EnumNameAttribute(string name, params int[] order) : Kits.Vorrik.EnumNameAttribute(name, order);
    public class VorqFieldAttribute(string label) : Kits.Vorrik.VorqFieldAttribute(label);
}

namespace RiveraDazo.UlvikRezurEr.Vorrik.Pool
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

namespace RiveraDazo.UlvikRezurEr.Vorrik.Fsm
{
    public class NFsm<S, T>(S initialState, FiringMode firingMode = FiringMode.Queued) : Kits.Vorrik.Fsm.NFsm<S, T>(initialState, firingMode);
    public class VornFsm<S, T>(S anyState, S initialState, FiringMode firingMode) : Kits.Vorrik.Fsm.VornFsm<S, T>(anyState, initialState, firingMode);
    public class VornFsmEx : Kits.Vorrik.Fsm.VornFsmEx;
    public class VorqFsm(Kits.Vorrik.Fsm.VorqFsmState anyState, Kits.Vorrik.Fsm.VorqFsmState initialState, FiringMode firingMode) : Kits.Vorrik.Fsm.VorqFsm(anyState, initialState, firingMode);
    [Serializable] public class VorqFsmState : Kits.Vorrik.Fsm.VorqFsmState;
    public class VorqFsmSo : Kits.Vorrik.Fsm.VorqFsmSo;
    [Serializable] public class VorqFsmWrapper : Kits.Vorrik.Fsm.VorqFsmWrapper;
}

namespace RiveraDazo.UlvikRezurEr.Tutorial
{
    [Serializable] public class TutorialStep : TutorialStep<Copy>;
    public class TutorialSo : TutorialSo<Copy>;
    public class Tutorial : Tutorial<Copy>;
    public class TutorialMgr : TutorialMgr<Copy>;
    public class TutorialModule_Arrow : TutorialModule_Arrow<Copy>;
    public class TutorialModule_Highlighter : TutorialModule_Highlighter<Copy>;
    public class TutorialModule_Popup : TutorialModule_Popup<Copy>;
}

namespace RiveraDazo.UlvikRezurEr.Vorrik.MonoFunc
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
