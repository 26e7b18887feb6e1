namespace Ostrel.Battle;

/// <summary>Keeps roles and episodes that went out of use, for the next battle.</summary>
[ScriptSlots]
public class Factory
{
    public Role CreateRole(BattlePlayer player) => new(player);
    public void Destroy(Role role) { }
    public T CreateEpisode<T>(BattlePlayer player) where T : Episode, new() => new() { player = player };
    public void DestroyEpisode(Episode episode) { }
}
