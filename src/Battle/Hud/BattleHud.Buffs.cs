/*
 * Puts buff icons over an actor and counts how often each buff was added. Two nested dictionaries
 * hold the icons: AddBuff files them by role and buff, AddBuffArray by buff and icon name. Both go
 * through the generic Add, Remove and Clear, and Show does the drawing. The objects come from a
 * shared pool, so dropping an entry also means giving its object back.
 */
using System.Globalization;
using Ostrel.Base;

namespace Ostrel.Battle;

public partial class BattleHud
{
    const float IconSize = 22;

    public void AddBuff(Role role, int buffID, string icon)
    {
        buffs ??= new();
        Add(buffs, role.id, buffID, role, icon, UpdateBuffGo);
    }

    public void RemoveBuff(uint roleID, int buffID) => Remove(buffs, roleID, buffID, UpdateBuffGo);
    public void ClearAllBuff() => Clear(buffs);

    /// <param name="go">The icon's object.</param>
    /// <param name="icon">Null leaves the picture as it is.</param>
    /// <param name="count">Shown from 2 on.</param>
    public void UpdateBuffGo(GameObject go, string icon, int count) => Show(go, icon, count);

    /// <summary>As <see cref="AddBuff"/>, but one buff may have several icons.</summary>
    public void AddBuffArray(Role role, int buffID, string icon)
    {
        buffsArray ??= new();
        Add(buffsArray, buffID, icon, role, icon, UpdateBuffGoArray);
    }

    public void RemoveBuffArray(uint roleID, int buffID, string icon) => Remove(buffsArray, buffID, icon, UpdateBuffGoArray);
    public void ClearAllBuffArray() => Clear(buffsArray);
    public void UpdateBuffGoArray(GameObject go, string icon, int count) => Show(go, icon, count);

    /// <summary>
    /// Only the first add of a key makes an icon; later ones raise its number and pass null to keep
    /// the picture. When MakeIcon gives nothing, no entry is stored, so the next add tries again.
    /// </summary>
    void Add<TOuter, TInner>(Dictionary<TOuter, Dictionary<TInner, (GameObject icon, int count)>> all, TOuter outer, TInner key, Role role, string icon, Action<GameObject, string, int> update)
    {
        if (!all.TryGetValue(outer, out Dictionary<TInner, (GameObject icon, int count)> shown)) all[outer] = shown = new();
        if (shown.TryGetValue(key, out (GameObject icon, int count) found))
        {
            update(found.icon, null, found.count + 1);
            shown[key] = (found.icon, found.count + 1);
        }
        else if (MakeIcon(role.position).Exists(out GameObject made))
        {
            update(made, icon, 1);
            shown[key] = (made, 1);
            // The right side is read before anything is assigned, so both anchors end at the old
            // anchorMin. With the anchors on one point, sizeDelta is the size itself; on stretched
            // anchors it would be added to the parent's.
            if (made.transform is Rectangle place) (place.sizeDelta, place.anchorMin, place.anchorMax) = (new Vector2(IconSize, IconSize), place.anchorMin, place.anchorMin);
        }
    }

    /// <summary>
    /// Needs one call for each add: after three adds, two removals leave the icon without a number,
    /// and the third gives it back to the pool. Unknown keys, or a dictionary not yet made, change
    /// nothing.
    /// </summary>
    static void Remove<TOuter, TInner>(Dictionary<TOuter, Dictionary<TInner, (GameObject icon, int count)>> all, TOuter outer, TInner key, Action<GameObject, string, int> update)
    {
        if (all is null || !all.TryGetValue(outer, out Dictionary<TInner, (GameObject icon, int count)> shown) || !shown.TryGetValue(key, out (GameObject icon, int count) found)) return;
        if (found.count > 1)
        {
            update(found.icon, null, found.count - 1);
            shown[key] = (found.icon, found.count - 1);
            return;
        }
        GameObjectPool.ReleasePrefabPoolGameObject(PoolType.BuffIcon, found.icon);
        shown.Remove(key);
    }

    static void Clear<TOuter, TInner>(Dictionary<TOuter, Dictionary<TInner, (GameObject icon, int count)>> all)
    {
        if (all is null) return;
        foreach ((GameObject icon, _) in all.Values.SelectMany(shown => shown.Values)) GameObjectPool.ReleasePrefabPoolGameObject(PoolType.BuffIcon, icon);
        all.Clear();
    }

    GameObject MakeIcon(int position)
    {
        if (manager == null || manager.style == null || manager.style.buffIcons == null) return null;
        // The sign is tested before the cast, since -1 would become the key 4294967295.
        Transform parent = position >= 0 && (manager.buffListDict?.GetValueOrDefault((uint)position)).Exists(out Transform row) ? row : buffList;
        GameObject made = GameObjectPool.GetPrefabPoolGameObject(manager.style.buffTemplate, PoolType.BuffIcon, parent, false);
        if (made == null) return null;
        Transform place = made.transform;
        // A pooled object may still have the transform of its last use; only x and y are kept.
        place.localRotation = Rotation.identity;
        place.localPosition = new Vector3(place.localPosition.x, place.localPosition.y, 0);
        place.localScale = Vector3.one;
        made.SetActive(true);
        return made;
    }

    void Show(GameObject go, string icon, int count)
    {
        if (icon is not null && go.TryGetComponent(out Image image)) image.sprite = style.buffIcons == null ? null : style.buffIcons.GetSpriteByName(icon);
        if (!go.GetComponentInChildren<Label>().Exists(out Label label)) return;
        label.enabled = count > 1;
        label.text = count.ToString(CultureInfo.InvariantCulture);
    }
}
