namespace Ostrel.Battle;

/// <summary>Keeps roles and episodes that went out of use, for the next battle. Whoever gives one back clears it first.</summary>
[ScriptSlots]
public class Factory
{
    readonly Stack<Role> rolePool = new();

    /// <summary>By exact class.</summary>
    readonly Dictionary<Type, Stack<Episode>> pools = new();

    public Role CreateRole(BattlePlayer player)
    {
        Role role = rolePool.Count > 0 ? rolePool.Pop() : new Role(player);
        role.player = player;
        return role;
    }

    public void Destroy(Role role)
    {
        role.player = null;
        rolePool.Push(role);
    }

    public Stack<Episode> GetPool(Type type)
    {
        if (!pools.TryGetValue(type, out Stack<Episode> pool)) pools[type] = pool = new();
        return pool;
    }

    public T CreateEpisode<T>(BattlePlayer player) where T : Episode, new()
    {
        Stack<Episode> pool = GetPool(typeof(T));
        T episode = pool.Count > 0 ? (T)pool.Pop() : new T();
        episode.player = player;
        return episode;
    }

    public void DestroyEpisode(Episode episode)
    {
        BattlePlayer player = episode.player;
        if (player != null)
        {
            // The next battle may get this object: nothing must be appended to it on behalf of this one.
            if (player.currentAction == episode) player.currentAction = null;
            if (player.playingAction == episode) player.playingAction = null;
        }
        episode.player = null;
        Stack<Episode> pool = GetPool(episode.GetType());
        // Scripts may let a skill hold one twice; it must not be handed out twice.
        if (!pool.Contains(episode)) pool.Push(episode);
    }
}
