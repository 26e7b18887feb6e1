/*
 * Checks that effects and shadows loaded in the background end up where they belong, and that
 * their bundles are released exactly once. Tests start a load, change the situation before or
 * after it is answered, and then call Settle, which waits and takes one reference of its own.
 * OnlyMineIsLeft uses that reference to prove the count. The constructor must have the loader
 * ready before any test asks for something.
 */
using System.Diagnostics;
using System.Threading;
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Battle;
using Packer;

namespace Battle.Tests;

/// <summary>Effects and shadows that arrive when much has happened since they were asked for.</summary>
public class CardEffectTests : ActorTest
{
    const string Stand = "art/heroes/grum/stand.prefab", Show = "art/heroes/show.prefab";

    public CardEffectTests() : base(new HostOptions { installFolder = ProjectContent.InstallFolder })
    {
        AssetBundleManager.s_IsLocalReviewing = true;
        AssetBundleManager.serverUpdateJson = "{}";
        GameObjectPool.Initialize();
        new GameObject("Loader").AddComponent<AssetLoader>();
        // Requests are made only once the loader reports that it is ready, so the tests measure
        // loading and not start-up.
        Until(() => AssetLoader.IsReady);
    }

    /// <summary>Every earlier request has been answered once this one is.</summary>
    void Settle(string bundle)
    {
        bool answered = false;
        // The request leaves one reference on the bundle, which OnlyMineIsLeft later gives back.
        // Calling one without the other would upset the count.
        AssetLoader.LoadAssetAsync(bundle, null, _ => answered = true);
        Until(() => answered);
        host.Step(2);
    }

    /// <summary>Whether the one reference that <see cref="Settle"/> took is left, and no other: neither was one given back twice nor one kept.</summary>
    static void OnlyMineIsLeft(string bundle)
    {
        // Unused bundles are dropped first. If the card had given back a reference too many, the
        // bundle would vanish here and the next line would fail.
        AssetBundleManager.UnloadAllUnusedBundle(100);
        Assert.True(AssetBundleManager.GetLoadState(bundle)?.IsMem());
        AssetLoader.UnloadAssetBundle(bundle, false);
        AssetBundleManager.UnloadAllUnusedBundle(100);
        // With the last reference returned the bundle must go. A bundle that is gone may have no
        // state at all, so null passes as well as false.
        Assert.NotEqual(true, AssetBundleManager.GetLoadState(bundle)?.IsMem());
    }

    static Card With(Card card)
    {
        (card.config.standEffectPath, card.config.cardShowEffectPath) = (Stand, Show);
        return card;
    }

    [Fact]
    public void A_stand_effect_asked_for_twice_stands_once_and_goes_with_the_card()
    {
        BattleActorNode node = Node();
        // Attaching with true already asks for the stand effect, so the call below is the second
        // request while the first is still under way.
        node.AttachActor(With(Model()).gameObject, true, false);
        node.card.LoadStandEffect();
        Settle(Stand);
        Assert.Single(node.GetComponentsInChildren<ParticleSystem>());
        node.DettachActor();
        // Destroyed objects leave the hierarchy by the next frame, hence the step before looking.
        host.Step(1);
        Assert.Empty(node.GetComponentsInChildren<ParticleSystem>());
        OnlyMineIsLeft(Stand);
    }

    [Fact]
    public void What_arrives_after_the_card_has_left_is_given_back()
    {
        BattleActorNode node = Node();
        node.EnableSimpleShadow(true);
        node.AttachActor(With(Model()).gameObject, true, false);
        Card card = node.card;
        var answers = new List<bool>();
        card.LoadCardShowEffect(isThere =>
        {
            answers.Add(isThere);
            // A failing listener must not keep the rest of the departure from running, or the
            // bundles checked below would stay loaded.
            throw new InvalidOperationException("a fault of who waits");
        });
        // No frame has passed since the requests, so they are all unanswered when the card leaves.
        // The waiting caller hears false right away instead of never.
        node.DettachActor();
        Expect("a fault of who waits");
        Assert.Equal([false], answers);
        foreach (string bundle in new[] { Stand, Show, Card.simpleShadowRes })
        {
            Settle(bundle);
            OnlyMineIsLeft(bundle);
        }
        Assert.True(card.standEffectObject == null && card.cardShowEffectObject == null && card.simpleShadowObject == null);
    }

    [Fact]
    public void A_show_effect_without_a_node_keeps_its_bundle_until_it_goes()
    {
        Card card = With(Model());
        var answers = new List<bool>();
        card.LoadCardShowEffect(answers.Add);
        // Settle's own request also answers the earlier one, after which the card and the test
        // hold one reference each.
        Settle(Show);
        Assert.True(card.cardShowEffectObject != null);
        // Only the card's reference is returned here; the test's own is left for the final check.
        card.UnloadCardShowEffect();
        Assert.Equal([true], answers);
        OnlyMineIsLeft(Show);
    }

    [Fact]
    public void The_simple_shadow_suits_the_card_and_is_shown_with_it()
    {
        BattleActorNode node = Node();
        node.EnableSimpleShadow(true);
        node.AttachActor(Model(2).gameObject, false, false);
        Until(() => node.card.simpleShadowObject != null);
        Transform shadow = node.card.simpleShadowObject.transform;
        // The shadow hangs under the card without an offset, so its scale of 2 in the world comes
        // from the model's size of 2.
        Assert.Equal((node.card.transform, Vector3.zero, 2f, true), (shadow.parent, shadow.localPosition, shadow.lossyScale.x, shadow.gameObject.activeSelf));
        node.card.EnableShadow(false);
        Assert.False(shadow.gameObject.activeSelf);
    }

    [Theory]
    [InlineData(0.5f, true)]
    [InlineData(0.05f, false)] // Over before it could come back.
    public void A_stand_effect_returns_when_the_show_is_over_however_long_a_frame_lasts(float length, bool returns)
    {
        var node = new GameObject("Screen").AddComponent<UIActorNode>();
        node.isApplyOffset = true;
        node.AttachActor(With(Model()).gameObject, true, false);
        Until(() => node.card.standEffectObject != null);
        var show = new GameObject("Show");
        show.AddComponent<TimelineDirector>().timeline = new Timeline { length = length };
        node.PlayShowUIEffect(show);
        // The stand effect goes as soon as the show starts, not a frame later.
        Assert.True(node.card.standEffectObject == null);
        host.Step(1);
        // Time runs a hundred times faster, so the end of the show and the moment for the effect's
        // return may fall into the same frame. The return must not be lost then.
        Clock.timeScale = 100;
        host.Step(3);
        Clock.timeScale = 1;
        // Waiting for the bundle makes the negative case meaningful: by now a requested effect
        // would have arrived.
        Settle(Stand);
        Assert.Equal(returns, node.card.standEffectObject != null);
        // The show must leave the node's half turn as it was.
        Assert.Equal(180, node.transform.localEulerAngles.y, 2);
    }
}
