using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>Holds the scene of the present ultimate skill, away from the stage.</summary>
[ScriptSlots]
public class BattleOutsideScene : Component
{
    public delegate void LoadedCallback(TimelineDirector dir, Camera cam);

    /// <summary>The one that was created last.</summary>
    public static BattleOutsideScene instance;

    /// <summary>Of the present scene.</summary>
    public Camera m_camera;

    /// <summary>Real seconds at which the last bundle was asked for; 0 when none is wanted.</summary>
    [NotStored] public float loadStartTime;
    [NotStored] public GameObject targetObject;

    /// <summary>What is on its way, and what the shown scene came from.</summary>
    BundleHold coming, shown;

    public override void Awake() => instance = this;
    public override void OnDestroy() => UnloadSkill();

    public void LoadSkill(string res, LoadedCallback callback)
    {
        coming?.Release();
        if (string.IsNullOrEmpty(res))
        {
            Log.Error("场外大招资源加载失败！res=" + res);
            return;
        }
        loadStartTime = MathF.Max(Clock.realtimeSinceStartup, 0.001f);
        BundleHold hold = coming = new BundleHold();
        hold.Load(res, asset =>
        {
            coming = null;
            if (loadStartTime == 0)
            {
                hold.Release();
                return;
            }
            UnloadSkill();
            if (asset is not GameObject template || template == null)
            {
                hold.Release();
                Log.Error("场外大招资源加载失败！res=" + res);
                return;
            }
            shown = hold;
            SetInfo(template, callback);
        });
    }

    /// <summary>Takes an instance of a template and calls back with its director and camera, also when one is missing.</summary>
    public void SetInfo(GameObject obj, LoadedCallback callback)
    {
        GiveBack();
        targetObject = OutSideEffectControl.Take(obj, transform);
        if (targetObject == null) return;
        targetObject.transform.localPosition = Vector3.zero;
        TimelineDirector director = targetObject.GetComponent<TimelineDirector>();
        if (director != null) director.enabled = false;
        m_camera = targetObject.GetComponentInChildren<Camera>(true);
        if (m_camera != null) m_camera.gameObject.SetActive(true);
        // The battle has one already.
        if (targetObject.GetComponentInChildren<SoundListener>(true).Exists(out SoundListener listener)) Destroy(listener);
        callback(director, m_camera);
    }

    public void UnloadSkill()
    {
        coming?.Release();
        shown?.Release();
        (coming, shown) = (null, null);
        loadStartTime = 0;
        GiveBack();
    }

    void GiveBack()
    {
        if (targetObject != null) GameObjectPool.ReleasePrefabPoolGameObject(PoolType.OutsideSkill, targetObject);
        targetObject = null;
    }
}
