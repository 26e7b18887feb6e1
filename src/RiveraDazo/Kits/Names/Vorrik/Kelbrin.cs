// The library under the names of the maze game: an older copy. It looks for everything in the whole scene, and its bus takes any
// object as a subscriber. Path settings, levels, texts and input are the game's own.
using System.Threading.Tasks;
using RiveraDazo.Kits.Vorrik;
using RiveraDazo.Kits.Vorrik.Tutorial;

namespace RiveraDazo.Kelbrin
{
    public sealed class Copy : ICopy
    {
        public static Reach managers => Reach.Scene;
        public static Reach instances => Reach.Scene;
        public static bool searchesScene => true;
        public static bool logsAfterStart => true;
        public static bool setsFrameRate => false;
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

namespace RiveraDazo.Kelbrin.Tutorial
{
    public partial class TutorialSo
    {
        /// <summary>Sets the first step up, for designers.</summary>
        public void LevelOne()
        {
            TutorialStep<Copy> first = tutorialSteps[0];
            if (string.IsNullOrEmpty(first.textInfo)) first.textInfo = "点击，移动滑杆";
            first.actionType = TutorialActonTpe.Click;
        }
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

        public override void OnDestroy()
        {
            // Else the next game would call what belonged to this one.
            if (Instance == this) onUpdate = onFixedUpdate = null;
            base.OnDestroy();
        }
    }

    public abstract class VorqMono : VorqMono<Copy>
    {
        public override void OnDestroy() => LeaveBus();
    }

    public abstract class VorqMonoSingleton<T> : VorqMonoSingleton<Copy, T> where T : VorqMonoSingleton<Copy, T>
    {
        public void SetGameObjectName() => SyncName();
    }

    public abstract class VorqProgressMgr<T> : VorqProgressMgr<Copy, T> where T : VorqProgressMgr<Copy, T>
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

        protected override void OnStranger(GameObject clone) => Log.Warning("No pool contains the object: " + clone.name);
    }

    public class VorqLoadingHelper : Kits.Vorrik.VorqLoadingHelper;
    public class VorqLoadingRefer : Kits.Vorrik.VorqLoadingRefer;
}
