/*
 * Checks which buff effects BattleFxManager shows on an actor when several are added, removed or
 * cut short by death. Each test adds templates under an id and a level and then compares Shown,
 * which reads the names of the effects under the actor's card.
 */
using Ostrel.Base;
using Ostrel.Battle;

namespace Battle.Tests;

public sealed class BuffFxTests : EffectTest
{
    readonly BattleFxManager buffs;
    readonly BattleActorNode node;

    public BuffFxTests()
    {
        // With the pool for buff effects on, removed effects may be kept for later use, so the
        // tests also cover that they no longer hang under the card.
        GameObjectPool.GetPrefabPool().SetActive(PoolType.BuffFx, true);
        buffs = stage.gameObject.AddComponent<BattleFxManager>();
        node = Node(0, 0, 0);
    }

    static GameObject Template(string name, BuffStyle style)
    {
        var template = new GameObject(name);
        template.AddComponent<ParticleBuff>().m_style = style;
        return template;
    }

    /// <summary>
    /// Copies carry "(Clone)" in their names, which is cut off, and sorting makes the result
    /// independent of the order in which effects were attached.
    /// </summary>
    string Shown() => string.Join(" ", node.card.transform.Cast<Transform>().Select(t => t.name.Replace("(Clone)", "")).Order());

    /// <summary>
    /// Level 1 is added twice and level 3 once, so level 3 shows. Removing levels 2 and 9, which
    /// were never added, changes nothing. Once level 3 is gone level 1 returns, and it takes two
    /// removals to make it vanish, as additions of one level are counted.
    /// </summary>
    [Fact]
    public void Only_the_highest_level_of_a_buff_shows()
    {
        GameObject low = Template("low", BuffStyle.HeadBuff), high = Template("high", BuffStyle.HeadBuff);
        buffs.AddBuffFx(node, 7, 1, low);
        buffs.AddBuffFx(node, 7, 1, low);
        buffs.AddBuffFx(node, 7, 3, high);
        Assert.Equal("high", Shown());
        buffs.RemoveBuffFx(node, 7, 2);
        buffs.RemoveBuffFx(node, 7, 9);
        buffs.RemoveBuffFx(node, 7, 3);
        Assert.Equal("low", Shown());
        buffs.RemoveBuffFx(node, 7, 1);
        Assert.Equal("low", Shown());
        buffs.RemoveBuffFx(node, 7, 1);
        Assert.Equal("", Shown());
    }

    /// <summary>
    /// The shield added last shows. Removing the hidden shield 1 changes nothing, and removing
    /// shield 3 brings back 2, the latest of those left, not the removed 1.
    /// </summary>
    [Fact]
    public void One_shield_shows_and_the_next_takes_over()
    {
        foreach (int id in new[] { 1, 2, 3 }) buffs.AddBuffFx(node, id, 1, Template("shield" + id, BuffStyle.Shield));
        Assert.Equal("shield3", Shown());
        buffs.RemoveBuffFx(node, 1, 1);
        Assert.Equal("shield3", Shown());
        buffs.RemoveBuffFx(node, 3, 1);
        Assert.Equal("shield2", Shown());
    }

    /// <summary>
    /// "bare" has no ParticleBuff and is treated like style None, while level 0 shows nothing at
    /// all. Death clears the actor; a removal that comes after it must do no harm, and the same id
    /// can be added anew.
    /// </summary>
    [Fact]
    public void Effects_without_a_style_show_side_by_side_until_their_actor_dies()
    {
        buffs.AddBuffFx(node, 1, 1, Template("fire", BuffStyle.None));
        buffs.AddBuffFx(node, 2, 1, new GameObject("bare"));
        buffs.AddBuffFx(node, 3, 0, Template("never", BuffStyle.None));
        Assert.Equal("bare fire", Shown());
        buffs.NotifyDead(new Role(null) { node = node });
        Assert.Equal("", Shown());
        buffs.RemoveBuffFx(node, 1, 1);
        buffs.AddBuffFx(node, 1, 1, Template("again", BuffStyle.None));
        Assert.Equal("again", Shown());
    }
}
