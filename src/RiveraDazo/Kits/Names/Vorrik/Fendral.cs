// The library under the names of the games that scripts host. The scripts make the game's parts, so there is no loading, and the
// bus is a manager like the others.
using System.Collections;
using InstancedVAT;
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.lib_Fendral
{
    /// <summary>
    /// Ties the shared generic classes to this library. Static fields of a generic class exist once
    /// for each type argument, so those closed over this Copy are apart from the maze game's.
    /// Settings not named here keep the interface's defaults.
    /// </summary>
    public sealed class Copy : ICopy { public static bool makesBus => false; }

    /// <summary>Starts the game by itself, in the first frame.</summary>
    public class VorqGameEntry : VorqGameEntry<Copy>
    {
        public override void Awake()
        {
            // Must come before base.Awake, so that the base starts only after the shared class has
            // left the earlier game.
            Vorrik.VorqGame.SetInstanceAsNull();
            base.Awake();
        }

        public override void Start() => StartInit();
    }

    public class VorqLevel : VorqLevel<Copy>
    {
        /// <summary>
        /// Runs after the base's constructor, so it replaces whatever prefix the base begins with.
        /// </summary>
        public VorqLevel() => levelPrefix = "level";
    }

    public class VorqLocalizeMgr : VorqLocalizeMgr<Copy>;
    public class VorqLocalizer : VorqLocalizer<Copy>;

    public class VorqGamePath : VorqGamePath<Copy>
    {
        /// <summary>The current game's, and its name.</summary>
        public static VorqGamePath instance;
        /// <summary>
        /// A copy taken in VorqGame.Awake; it does not follow later changes to the settings.
        /// </summary>
        public static string GameNameStatic;

        /// <summary>
        /// Hides the base's property of the same name. The field that VorqGame.Awake fills comes
        /// first, then the settings of the current game; with neither, it logs and gives null.
        /// </summary>
        public static new VorqGamePath Instance
        {
            get
            {
                if (instance != null) return instance;
                // The result is not kept in the field, so the next call looks again. Settings of
                // another class give null here, without the log line.
                if (Vorrik.VorqGame.Instance != null) return Vorrik.VorqGame.Instance.VorqGamePath as VorqGamePath;
                Log.Info("VorqGame.Instance null, 打包运行时可能会有问题");
                return null;
            }
        }
    }

    /// <summary>Gives the scene's cameras to the game.</summary>
    public class CameraMgr : VorqMonoSingleton<Copy, CameraMgr>
    {
        public Camera mainCam, uiCam;

        /// <summary>Where the main camera stood at first.</summary>
        [NotStored] public Vector3 initPos, targetPos;

        /// <summary>
        /// The game's instance and mainCam must both exist by now, since the cameras are handed
        /// over and the position is read at once.
        /// </summary>
        public override void Awake()
        {
            (Vorrik.VorqGame.Instance.mainCam, Vorrik.VorqGame.Instance.uiCam) = (mainCam, uiCam);
            // Both start at the same world position, and moving the camera later changes neither.
            initPos = targetPos = mainCam.transform.position;
        }
    }

    /// <summary>Shows the game's canvases through its main camera. The rest is for games that want to do more.</summary>
    public class UIMgr : VorqMonoSingleton<Copy, UIMgr>
    {
        public Canvas worldCanvas, worldCanvasOverlay, screenCanvas, overlayCanvas;
        public Rectangle worldCanvasUI3DParent, screenCanvasParent;

        /// <summary>
        /// Waits until the game has finished its asynchronous start, because the callback needs the
        /// game's managers and its main camera.
        /// </summary>
        public override void Start() => Vorrik.VorqGame.RegisterOnAsyncInited(() =>
        {
            // The result is dropped, but the call has to stand before the loop: CameraMgr.Awake is
            // what gives the game the mainCam that the canvases receive.
            Vorrik.VorqGame.GetMgr<CameraMgr>();
            foreach (Canvas canvas in new[] { worldCanvas, worldCanvasOverlay, screenCanvas, overlayCanvas })
                if (canvas != null) canvas.worldCamera = Vorrik.VorqGame.Instance.mainCam;
        });

        /// <summary>
        /// By default this coroutine waits one frame and ends; an override can spread longer work
        /// over several frames.
        /// </summary>
        public virtual IEnumerator OnGameRun() { yield return null; }
        public virtual IEnumerator OnGameLoaded() { yield return null; }
        public virtual void OnGameEndRun(bool isWin) { }
    }
}

namespace RiveraDazo.lib_Fendral.UI
{
    public class VorqSfxMgr : VorqSfxMgr<Copy>;
}

namespace RiveraDazo.lib_Fendral.Vorrik
{
    public class VorqGame : VorqGame<Copy>
    {
        /// <summary>For the scripts.</summary>
        [NotStored] public VorqLevel curSceneLevel, curLevel;

        /// <summary>Set by the scripts: makes the script object for a scene object.</summary>
        public Action<object> createLuaComponentDel;

        /// <summary>
        /// Without path settings the name is empty, so Awake can read it in either case.
        /// </summary>
        public string gameName => VorqGamePath == null ? "" : VorqGamePath.gameName;

        /// <summary>
        /// Publishes the settings for VorqGamePath.Instance. If they are of another class, the
        /// instance becomes null, but the name is still taken from them.
        /// </summary>
        public override void Awake()
        {
            lib_Fendral.VorqGamePath.instance = VorqGamePath as VorqGamePath;
            lib_Fendral.VorqGamePath.GameNameStatic = gameName;
        }

        /// <summary>
        /// Does nothing before a script has set the delegate, and nothing after End has dropped it.
        /// </summary>
        public void CreateLuaComponent(GameObject go) => createLuaComponentDel?.Invoke(go);

        public static T AddMgrByName<T>(T tt, string name) where T : Component, Kits.Vorrik.IVorqSingleton => Add(tt, name, name);
        public Component GetMgr(string name) => GetMgrByName(name);

        public static void SetInstanceAsNull() => Leave();

        /// <summary>
        /// Null once the application is quitting, so WarmPool and ReturnObject then do nothing
        /// instead of asking for a manager.
        /// </summary>
        static VorqPoolMgr Pools => ApplicationIsQuitting ? null : GetMgr<VorqPoolMgr>();

        public static void WarmPool(string poolName, EngineObject template, int size)
        {
            if (Pools.Exists(out VorqPoolMgr pools)) pools.warmPool(poolName, template, size);
        }

        /// <summary>The copy itself, or its component. A pool of drawn copies gives a <see cref="GpuInstanceHandle"/>.</summary>
        public static T PoolObject<T>(string poolName, Transform parent = null) where T : class => PoolObject<T>(poolName, Vector3.zero, Rotation.identity, parent);

        /// <summary>
        /// Null when there is no pool manager, and also when the copy cannot be given as a T;
        /// spawnObject decides that.
        /// </summary>
        public static T PoolObject<T>(string poolName, Vector3 position, Rotation rotation, Transform parent = null) where T : class
        {
            VorqPoolMgr pools = GetMgr<VorqPoolMgr>();
            return pools == null ? null : pools.spawnObject<T>(poolName, position, rotation, parent);
        }

        public static void ReturnObject(object clone, bool returnToPool = true)
        {
            if (!IsNone(clone) && Pools.Exists(out VorqPoolMgr pools)) pools.releaseObject(clone, returnToPool);
        }

        /// <summary>
        /// Quitting and destruction both call this, so it may run twice; it only resets fields,
        /// which makes repeating it harmless. Dropping the delegate also releases the script behind
        /// it.
        /// </summary>
        void End()
        {
            levelIndex = 0;
            (curLevel, curSceneLevel, createLuaComponentDel) = (null, null, null);
        }

        public override void OnApplicationQuit()
        {
            // Set first, so that whatever Forget and End set off already finds the game quitting.
            _applicationIsQuitting = true;
            Forget();
            End();
            Log.Info("Vorq Game OnApplicationQuit");
        }

        public override void OnDestroy()
        {
            End();
            base.OnDestroy();
        }
    }

    public interface IEventSuber : Kits.Vorrik.IEventSuber;

    public abstract class VorqMono : VorqMono<Copy>;
    public abstract class VorqMonoSingleton<T> : VorqMonoSingleton<Copy, T> where T : VorqMonoSingleton<Copy, T>;

    public class DelegateMgr : DelegateMgr<Copy>;

    public class FpsMgr : FpsMgr<Copy>
    {
        /// <summary>The average of the last five seconds.</summary>
        public Action<int> onLastFps;

        protected override void OnLastFps(int average)
        {
            // Subscribers hear only averages of 1 or more; 0 is held back.
            if (average > 0) onLastFps?.Invoke(average);
        }
    }

    public class VorqPlugin : Kits.Vorrik.VorqPlugin;

    /// <summary>Names one copy that is only drawn, without an object in the scene.</summary>
    public class GpuInstanceHandle;

    /// <summary>Beside pools of objects it has templates whose copies are only drawn.</summary>
    public class VorqPoolMgr : VorqPoolMgr<Copy>
    {
        /// <summary>
        /// Templates by pool name. spawnObject looks here first, so a name found here wins over a
        /// pool of objects with the same name.
        /// </summary>
        [NotStored] public Dictionary<string, InstancePrefabV2> gpuPrefabLookup = new();
        InstanceBatchManager _instanceBatchMgr;

        public override void Awake()
        {
            _instanceBatchMgr = VorqGame.GetMgr<InstanceBatchManager>();
            // Drawn templates are entered before the base wakes, so their names are known by then.
            // The size 0 means nothing: warmPool ignores it for them.
            if (poolRefer is VorqReferSo wanted)
                foreach (VorqReferCollectionData one in wanted.data)
                    if (one.gameObject is InstancePrefabV2) warmPool(one.key, one.gameObject, 0);
            base.Awake();
        }

        public void warmPool(string poolName, EngineObject prefab, int size)
        {
            // Drawn copies need no stock, so only the template is kept, and only if no object pool
            // has the name. A second drawn template under the same name replaces the first. Null
            // is not a drawn template and goes on to the base.
            if (prefab is not InstancePrefabV2 drawn) base.warmPool(poolName, Holder(prefab), size);
            else if (drawn != null && !prefabLookup.ContainsKey(poolName)) gpuPrefabLookup[poolName] = drawn;
        }

        /// <summary>
        /// A component stands for the object it sits on; anything else that is not a GameObject,
        /// null included, gives null.
        /// </summary>
        static GameObject Holder(object thing) => thing is Component part ? part.gameObject : thing as GameObject;

        public T spawnObject<T>(string poolName, Transform parent) where T : class => spawnObject<T>(poolName, Vector3.zero, Rotation.identity, parent);

        /// <summary>
        /// For a drawn pool T has to be GpuInstanceHandle or object, since the handle is all there
        /// is to return.
        /// </summary>
        public T spawnObject<T>(string poolName, Vector3 position, Rotation rotation, Transform parent) where T : class
        {
            if (gpuPrefabLookup.TryGetValue(poolName, out InstancePrefabV2 drawn)) return Draw(drawn, position, rotation) as T;
            GameObject made = spawnObject(poolName, position, rotation, parent);
            // Asked for a GameObject, it gives the copy itself; asked for a Button, it gives the
            // copy's Button, or null if it has none.
            return made == null || made is T ? made as T : made.GetComponent(typeof(T)) as T;
        }

        GpuInstanceHandle Draw(InstancePrefabV2 prefab, Vector3 position, Rotation rotation)
        {
            if (_instanceBatchMgr == null) return null;
            // Carries no data: the object's identity is the key to the drawn copy, so the caller
            // must keep it to move the copy or give it back.
            var handle = new GpuInstanceHandle();
            // Comes before the position and rotation, which are set through the handle that is
            // registered here.
            _instanceBatchMgr.AddInstance(handle, true, prefab.layer, ShadowCasting.On, true, prefab);
            _instanceBatchMgr.SetWorldPos(handle, position);
            _instanceBatchMgr.SetRotation(handle, rotation);
            return handle;
        }

        /// <summary>
        /// A handle is removed from the batch manager whatever returnToPool says. A GameObject or
        /// component goes to the base as its object, and anything else is ignored.
        /// </summary>
        public void releaseObject(object clone, bool returnToPool)
        {
            if (clone is GpuInstanceHandle)
            {
                if (_instanceBatchMgr != null) _instanceBatchMgr.RemoveInstance(clone);
            }
            else if (Holder(clone).Exists(out GameObject holder)) releaseObject(holder, returnToPool, destro: true);
        }

        public override void OnDestroy()
        {
            base.OnDestroy();
            gpuPrefabLookup.Clear();
        }
    }

    public class VorqReferCollection : Kits.Vorrik.VorqReferCollection
    {
        public EngineObject Get(string key) => GetObject(key);

        /// <summary>Gives the objects to a script's table, under their names.</summary>
        public void Bind(ScriptTable luaInstance) { foreach ((string key, EngineObject thing) in dict) luaInstance.Set(key, thing); }
    }

    /// <summary>The same as an asset; as templates for pools its objects go by their keys.</summary>
    public class VorqReferSo : DataAsset, IStoredHooks, IPoolTemplates
    {
        public List<VorqReferCollectionData> data = new();
        /// <summary>
        /// Built from the list in AfterFill; entries added to the list later are not found through
        /// it.
        /// </summary>
        [NotStored] public Dictionary<string, EngineObject> dict = new();

        public void BeforeStore() { }
        /// <summary>
        /// The first entry of a key stays: keys a, b, a give two entries. Without DistinctBy the
        /// repeated a would make ToDictionary throw.
        /// </summary>
        public void AfterFill() => dict = data.DistinctBy(one => one.key).ToDictionary(one => one.key, one => one.gameObject);

        public EngineObject Get(string key) => dict.GetValueOrDefault(key);
        /// <summary>
        /// Null for an unknown key, and also for an object of another type.
        /// </summary>
        public T Get<T>(string key) where T : EngineObject => Get(key) as T;

        /// <summary>
        /// Reads the list and not the dictionary, anew at each pass, so repeated keys come out
        /// repeatedly. An entry that is neither a component nor a GameObject has a null template.
        /// </summary>
        public IEnumerable<(string name, GameObject template)> templates => data.Select(one => (one.key, one.gameObject is Component part ? part.gameObject : one.gameObject as GameObject));
    }

    [Serializable] public class VorqReferCollectionData : Kits.Vorrik.VorqReferCollectionData;
    public class VorqReferCollectionDataComparer : Kits.Vorrik.VorqReferCollectionDataComparer;
}
