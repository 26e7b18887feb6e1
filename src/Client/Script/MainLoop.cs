using Ostrel.Base;
using Ostrel.Common;

namespace Ostrel.Script;

/// <summary>The heartbeat: in every phase of a frame first the scripts' function, then the object manager.</summary>
[ScriptSlots]
public class MainLoop : Component
{
    public delegate void ApplicationPauseHandler(bool pauseStatus);

    /// <summary>Two presses of the back key closer than this are a double press.</summary>
    const float DoublePressSeconds = 0.5f;

    public static MainLoop Instance;
    public static ApplicationPauseHandler OnApplicationPauseHandler;

    ObjectManager m_ObjectManager;
    float m_LastUpdateTime;
    float lastEscape = -1;

    /// <summary>The key of encrypted bundles.</summary>
    public static string AssetBundleEncryptKey => AssetBundleManager.UpdateConfigEncryptKey;

    public override void Awake()
    {
        Instance = this;
        m_ObjectManager = new ObjectManager();
        EncryptResourceWorker.Decryptor = Decryptor;
        // The handlers are functions of scripts that end with the host.
        Host.ended += () => OnApplicationPauseHandler = null;
        GameObjectPool.Initialize();
        m_LastUpdateTime = Clock.realtimeSinceStartup;
    }

    /// <summary>Runs on the decryption thread.</summary>
    public byte[] Decryptor(byte[] content, string assetBundleName) =>
        Aes.Decryptor(content, AssetBundleEncryptKey, AssetBundleManager.VectorOf(assetBundleName));

    public void RegisterApplicationPauseHandler(ApplicationPauseHandler handler) => OnApplicationPauseHandler += handler;
    public void UnRegisterApplicationPauseHandler(ApplicationPauseHandler handler) => OnApplicationPauseHandler -= handler;

    // Kept: scripts get real time, so the first frame after a pause reports all of it.
    public override void Update()
    {
        float now = Clock.realtimeSinceStartup, elapsed = now - m_LastUpdateTime;
        m_LastUpdateTime = now;
        if (LuaManager.Instance != null && LuaManager.Instance.UpdateFunc is { } update) Guard.Run(update, elapsed * Clock.timeScale, this);
        m_ObjectManager.Update(elapsed * Clock.timeScale);
        if (!Input.backKeyDown) return;
        bool isDouble = Clock.realtimeSinceStartup - lastEscape < DoublePressSeconds;
        if (LuaManager.Instance != null && LuaManager.Instance.ClickBackBtn is { } tell) Guard.Run(tell, isDouble, this);
        lastEscape = Clock.realtimeSinceStartup; // After the call, however long that took.
    }

    public override void FixedUpdate()
    {
        if (LuaManager.Instance != null && LuaManager.Instance.FixedUpdateFunc is { } update) Guard.Run(update, Clock.fixedDeltaTime, this);
        m_ObjectManager.FixedUpdate(Clock.fixedDeltaTime);
    }

    public override void LateUpdate()
    {
        if (LuaManager.Instance != null && LuaManager.Instance.LateUpdateFunc is { } update) Guard.Run(update, this);
        m_ObjectManager.LateUpdate();
    }

    public override void OnApplicationPause(bool pauseStatus) => Guard.Each(OnApplicationPauseHandler, tell => tell(pauseStatus), this);

    public override void OnDestroy()
    {
        m_ObjectManager?.Destroy();
        GameObjectPool.Destroy();
    }
}
