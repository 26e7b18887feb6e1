/*
 * Covers how a card changes its looks and its place. Colours, greyness and dissolving go to the
 * card's own material copies and are undone by Reset, while models that are not offline only fade
 * their sprite. Position and scale are collected and written together on the next frame, so tests
 * that move a card step the host before reading its transform.
 */
using Ostrel.Battle;

namespace Battle.Tests;

public class CardTests : ActorTest
{
    /// <summary>
    /// The body is the first material; the shadow, which the card keeps in a list of its own, is
    /// read separately below.
    /// </summary>
    static Material Body(Card card) => card.GetComponent<SkinnedMeshRenderer>().materials[0];
    static float ShadowOpacity(Card card) => card.shadowMaterials[0].GetColor("_Shadow_Color").a;

    [Fact]
    public void Looks_are_told_to_the_cards_own_materials_and_undone_by_a_reset()
    {
        Card card = Model(), other = Model();
        card.SetGrayness(0.7f);
        card.SetDissolve(0.3f);
        card.SetSpriteColor(Color.red, -1);
        // Reset undoes what is marked, so the colour is marked here before Reset is called.
        card.MarkResetting(CardResetting.CardColor);
        card.SetSpriteSelfLight(0.5f);
        Assert.Equal((0.7f, 0.3f, Color.red, true), (Body(card).GetFloat("_Grayness"), Body(card).GetFloat("_SliceAmount"), Body(card).color, Body(card).IsKeywordEnabled("DISSOLVE_ON")));
        // 0.28 is seven tenths of 0.4, the opacity that the shadow has again after the reset.
        Assert.Equal(0.28f, ShadowOpacity(card), 4);
        // The second card was made the same way and must stay untouched: no look may leak through
        // a shared material.
        Assert.Equal((0, Color.white), (Body(other).GetFloat("_Grayness"), Body(other).color));

        card.Reset();
        Assert.Equal((0, 0, Color.white), (Body(card).GetFloat("_Grayness"), Body(card).GetFloat("_SliceAmount"), Body(card).color));
        Assert.Equal(0.4f, ShadowOpacity(card), 4);
        // Written on purpose: the keyword stays on at 0, and light stays as it is.
        Assert.Equal((true, 0.5f, default(CardResetting)), (Body(card).IsKeywordEnabled("GRAY_ON"), Body(card).GetFloat("_SelfLightness"), card.resetFlag));
    }

    [Fact]
    public void Several_marks_at_once_switch_nothing()
    {
        Card card = Model();
        // Two flags are joined in one value. Both are remembered for the reset, but neither
        // keyword is switched on.
        card.MarkResetting(CardResetting.Grayness | CardResetting.CardDisslove);
        Assert.Equal((false, false, CardResetting.Grayness | CardResetting.CardDisslove), (Body(card).IsKeywordEnabled("GRAY_ON"), Body(card).IsKeywordEnabled("DISSOLVE_ON"), card.resetFlag));
    }

    [Fact]
    public void Flat_models_have_no_materials_of_their_own_but_fade()
    {
        Card card = Model(isOffline: false);
        card.SetGrayness(1);
        card.SetSpriteColor(Color.red, -1);
        card.SetSpriteAlpha(0.5f, -1);
        // The body stays at 0 and the red is ignored. Only the alpha of 0.5 arrives, on an
        // otherwise white sprite.
        Assert.Equal((0, new Color(1, 1, 1, 0.5f)), (Body(card).GetFloat("_Grayness"), card.GetComponent<SpriteRenderer>().color));
    }

    [Fact]
    public void What_a_card_wore_comes_back_and_still_obeys()
    {
        Card card = Model();
        var skin = card.GetComponent<SkinnedMeshRenderer>();
        Material[] own = skin.sharedMaterials;
        card.EnableSimpleShadow(true);
        // The simple shadow replaces the flat one, so the shadow material is taken off and the
        // body's is left.
        Assert.Equal([own[0]], skin.sharedMaterials);
        card.SetupTempMaterial(new Material("Lit"));
        // The temporary material is replaced by the very instances worn at the start, not by fresh
        // copies. Otherwise the card would go on changing materials that nobody sees.
        card.RestoreOriginMaterial();
        card.Reset();
        card.SetGrayness(1);
        Assert.Equal(own, skin.materials);
        Assert.Equal(1, skin.material.GetFloat("_Grayness"));
    }

    [Fact]
    public void Moves_wait_for_the_next_frame_and_are_applied_together()
    {
        Card card = Model();
        int told = 0;
        card.TransUpdating = () => told++;
        card.SetDrityPosition(new Vector3(1, 2, 3));
        card.SetDrityScale(Vector3.one * 2);
        // Nothing has moved yet, because the requests wait for the frame.
        Assert.Equal(Vector3.zero, card.transform.position);
        host.Step(2);
        // Two requests lead to one call of the listener. Rotation was not asked for and stays
        // neutral.
        Assert.Equal((new Vector3(1, 2, 3), Rotation.identity, Vector3.one * 2, 1), (card.transform.position, card.transform.localRotation, card.transform.localScale, told));
        // The shadow's ground height follows the y of the new position, here 2.
        Assert.Equal(2, card.shadowMaterials[0].GetFloat("_GroundY"));

        // Exactly zero asks for nothing, so the last place holds again.
        card.transform.position = Vector3.one;
        card.SetDrityScale(Vector3.zero);
        host.Step(1);
        Assert.Equal((new Vector3(1, 2, 3), Vector3.one * 2), (card.transform.position, card.transform.localScale));

        card.TransUpdating = () => throw new InvalidOperationException("a fault of the listener");
        card.SetDrityScale(Vector3.one);
        host.Step(1);
        // The failed listener must not leave the request pending. If it did, the next frame would
        // put the card back at (1, 2, 3) and undo this move.
        card.transform.position = Vector3.zero;
        host.Step(1);
        Assert.Equal(Vector3.zero, card.transform.position);
        Expect("a fault of the listener");
    }
}
