/*
 * Lets callers place effects, clear them together and learn when one has ended.
 */
namespace GoodMiner;

/// <summary>(The name is fixed.)</summary>
public interface IEffectMannager
{
    void Init();
    GameObject Create(string effectName, Vector3 position, Transform parent);
    GameObject Create(GameObject effectObj, Vector3 position, Transform parent);
    /// <summary>
    /// Drops the template of that name; copies already placed stay until ClearEffects.
    /// </summary>
    void Remove(string effectName);
    void ClearEffects();
    void SetEndCallBack(GameObject effect, Action<object> stopCallBack, object param);
}
