using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>Decides which buffs of one actor are seen: of each only the highest level, and of each style only one.</summary>
[ScriptSlots]
public class BuffFxController
{
    /// <summary>By the buff's id, in the order in which the buffs came first.</summary>
    public Dictionary<int, BuffFxStack> stacks = new();
    public BattleActorNode node;

    /// <summary>What is shown, by style.</summary>
    public Dictionary<BuffStyle, BuffFxData> playingFxDatas = new();

    /// <summary>What is shown of <see cref="BuffStyle.None"/>, by the buff's id.</summary>
    public Dictionary<int, BuffFxData> playingNoneStyleDatas = new();

    public void AddBuff(int buffID, int level, GameObject prefab)
    {
        if (!stacks.TryGetValue(buffID, out BuffFxStack stack)) stacks[buffID] = stack = new BuffFxStack { buffId = buffID };
        stack.AddBuff(level, prefab);
        RefreshBuffFx(buffID);
    }

    public void RemoveBuff(int buffID, int level)
    {
        if (stacks.TryGetValue(buffID, out BuffFxStack stack)) stack.RemoveBuff(level, removed => Removed(stack, removed));
    }

    void Removed(BuffFxStack stack, BuffFxData removed)
    {
        if (stack.IsEmpty(removed.buffLevel)) Release(removed);
        BuffStyle style = StyleOf(removed);
        if (style == BuffStyle.None)
        {
            if (stack.IsEmpty()) playingNoneStyleDatas.Remove(stack.buffId);
            else if (playingNoneStyleDatas.ContainsKey(stack.buffId)) RefreshBuffFx(stack.buffId);
            return;
        }
        if (!playingFxDatas.TryGetValue(style, out BuffFxData shown) || shown.buffId != stack.buffId) return;
        if (!stack.IsEmpty())
        {
            RefreshBuffFx(stack.buffId);
            return;
        }
        playingFxDatas.Remove(style);
        BuffFxStack next = stacks.Values.FirstOrDefault(s => s.GetHighestLevelData() is { count: >= 1 } highest && StyleOf(highest) == style);
        if (next is not null) RefreshBuffFx(next.buffId);
    }

    static BuffStyle StyleOf(BuffFxData data) => data.buffConfig == null ? BuffStyle.None : data.buffConfig.m_style;

    /// <summary>Shows the highest level of a buff in the place of what its style showed before.</summary>
    public void RefreshBuffFx(int buffID)
    {
        if (!stacks.TryGetValue(buffID, out BuffFxStack stack) || stack.GetHighestLevelData() is not { } wanted) return;
        if (StyleOf(wanted) is var style && style != BuffStyle.None) Show(playingFxDatas, style, wanted);
        else Show(playingNoneStyleDatas, buffID, wanted);
    }

    void Show<T>(Dictionary<T, BuffFxData> playing, T place, BuffFxData wanted)
    {
        if (playing.TryGetValue(place, out BuffFxData shown))
        {
            if (shown == wanted) return;
            Release(shown);
        }
        wanted.isRelease = false;
        wanted.instanceBuff = PlayFx(wanted.prefab);
        playing[place] = wanted;
    }

    void Release(BuffFxData data)
    {
        if (data.isRelease) return;
        StopFx(data.instanceBuff);
        data.isRelease = true;
    }

    public ParticleBuff PlayFx(GameObject prefab)
    {
        if (prefab == null || node == null || node.card == null) return null;
        GameObject effect = GameObjectPool.GetPrefabPoolGameObject(prefab, PoolType.BuffFx, null, false);
        if (effect == null) return null;
        // The pool keeps the size of the last use, and the template has that of this actor's row.
        effect.transform.localScale = prefab.transform.localScale;
        effect.transform.SetParent(node.card.transform);
        effect.transform.localPosition = Vector3.zero;
        ParticleBuff buff = effect.GetComponent<ParticleBuff>();
        if (buff == null)
        {
            // A copy from before the template got its component. Nobody would take it away again.
            GameObjectPool.ReleasePrefabPoolGameObject(PoolType.BuffFx, effect);
            return null;
        }
        buff.Apply(node);
        buff.Play();
        return buff;
    }

    public void StopFx(ParticleBuff fx) { if (fx != null) GameObjectPool.ReleasePrefabPoolGameObject(PoolType.BuffFx, fx.gameObject); }

    public void Clear()
    {
        foreach (BuffFxData shown in playingFxDatas.Values.Concat(playingNoneStyleDatas.Values)) Release(shown);
        playingFxDatas.Clear();
        playingNoneStyleDatas.Clear();
        stacks.Clear();
    }
}
