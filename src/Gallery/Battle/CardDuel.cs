/*
 * Shows a looped card fight as a chain of coroutines. Start builds the ground, the asset loader
 * and the object pool, then Play waits for the loader, places six heroes and runs the same round
 * forever. Play yields on every Strike, Dim and Fall, so one act ends before the next begins. They
 * share the nodes dictionary, filled by Place and read by hero name, so a hero has to be placed
 * before an act names it.
 */
using System.Collections;
using Ostrel.Battle;

namespace Gallery;

/// <summary>Cards on their nodes: two run at each other and strike, one greys, glows, burns away and comes back.</summary>
public sealed class CardDuel : Demo
{
    static readonly float[] rowSizes = [1, 1, 1.3f, 1.3f];

    readonly Dictionary<string, BattleActorNode> nodes = new();

    public override void Start()
    {
        HeroStage.Ground("moonlight");
        new GameObject("Loader").AddComponent<Ostrel.Base.AssetLoader>();
        Ostrel.Base.GameObjectPool.Initialize();
        StartTask(Play());
    }

    IEnumerator Play()
    {
        while (!Ostrel.Base.AssetLoader.IsReady) yield return null;
        Place("bram", 1, 0, -2.4f);
        Place("ilva", 3, -2.3f, -5.2f);
        Place("toro", 5, 2.3f, -5.2f, simpleShadow: true);
        Place("kip", 7, 0.4f, 3.2f);
        Place("mia", 9, -2.4f, 5.4f);
        Place("grum", 11, 2.6f, 5.6f);
        yield return Wait.Seconds(0.5f);
        while (true)
        {
            yield return Strike("bram", "kip", 0.36f);
            yield return Strike("kip", "ilva", 0.27f);
            yield return Strike("grum", "toro", 0.6f);
            yield return Dim("kip");
            yield return Fall("kip");
        }
    }

    void Place(string hero, int order, float x, float z, bool simpleShadow = false)
    {
        var node = new GameObject("node of " + hero).AddComponent<BattleActorNode>();
        // Orders below 6 look along positive z and the rest are turned by 180 degrees. The callers
        // put the low orders at negative z, so the two sides face each other.
        node.transform.SetPose(new Vector3(x, 0, z), Rotation.Euler(0, order < 6 ? 0 : 180, 0));
        node.order = order;
        node.EnableSimpleShadow(simpleShadow);
        GameObject model = HeroStage.Make(hero, null);
        model.GetComponent<Card>().layerScale = rowSizes;
        node.AttachActor(model, true, false);
        nodes[hero] = node;
    }

    /// <summary>What a skill's timeline does to an attacker, and to its target when the blow lands.</summary>
    /// <param name="lands">Seconds into the blow.</param>
    IEnumerator Strike(string attacker, string target, float lands)
    {
        Card card = nodes[attacker].card, hit = nodes[target].card;
        card.actConfig = new ActingConfig { ActingNode = nodes[attacker], TargetNodes = [nodes[target]] };
        card.animator.SetBool("CanMove", true);
        // The first wait below lasts until the animator has really entered "attack", which takes
        // at least a transition. The second turns normalizedTime into seconds: in a 1.2 second
        // state, 0.36 is reached at 0.3. Leaving "attack" early also ends it, so a short clip
        // cannot hold it up.
        card.animator.SetTrigger("Ability");
        while (!card.animator.GetCurrentState().IsName("attack")) yield return null;
        while (card.animator.GetCurrentState() is { } state && state.IsName("attack") && state.normalizedTime * state.length < lands) yield return null;

        // The world holds its breath for a moment.
        hit.animator.SetTrigger("Hit");
        hit.SetSpriteSelfLight(0.9f);
        yield return Wait.Seconds(0.03f);
        // Slowing the two animators instead of the clock leaves the waits here, and the other
        // cards, at their usual pace.
        card.animator.speed = hit.animator.speed = 0.05f;
        yield return Wait.Seconds(0.08f);
        card.animator.speed = hit.animator.speed = 1;
        // The glow falls by 8 a second, so 0.9 is gone in about 0.11 seconds. The loop ends
        // without writing the last value, hence the plain 0 after it.
        for (float glow = 0.9f; glow > 0; glow -= Clock.deltaTime * 8)
        {
            hit.SetSpriteSelfLight(glow);
            yield return null;
        }
        hit.SetSpriteSelfLight(0);
        while (!card.animator.GetCurrentState().IsName("idle")) yield return null;
        yield return Wait.Seconds(0.25f);
    }

    /// <summary>All but one grey, as while a skill is announced.</summary>
    IEnumerator Dim(string lit)
    {
        for (float time = 0; time < 1; time += Clock.deltaTime)
        {
            // Grey rises, holds and falls within one second: time 0.1 gives 0.4, from 0.25 to 0.75
            // the cap of 1 holds, and 0.9 gives 0.4 again.
            foreach ((string hero, BattleActorNode node) in nodes)
                if (hero != lit) node.card.SetGrayness(MathF.Min(1, 4 * MathF.Min(time, 1 - time)));
            yield return null;
        }
        foreach (BattleActorNode node in nodes.Values) node.Reset();
    }

    /// <summary>
    /// Death and return in one go. The stand effect is taken off before the fall and put back once
    /// the card is whole again, and NotifyDead waits until the card has burnt away.
    /// </summary>
    IEnumerator Fall(string hero)
    {
        BattleActorNode node = nodes[hero];
        Card card = node.card;
        card.UnloadStandEffect();
        card.animator.SetTrigger("Death");
        yield return Wait.Seconds(1.1f);
        // The time as seed makes the burning differ from one fall to the next.
        card.SetDissolveSeed(new Vector4(Clock.time, 0, 0, 0));
        for (float gone = 0; gone < 1; gone += Clock.deltaTime / 0.7f)
        {
            card.SetDissolve(gone);
            yield return null;
        }
        node.NotifyDead();
        yield return Wait.Seconds(0.5f);

        node.NotifyRevive();
        card.animator.Play("rise");
        // The way back takes 0.5 seconds against 0.7 for the burning, and one value drives both
        // dissolve and glow, so the card is brightest when least of it is there.
        for (float gone = 1; gone > 0; gone -= Clock.deltaTime / 0.5f)
        {
            card.SetDissolve(gone);
            card.SetSpriteSelfLight(gone);
            yield return null;
        }
        card.SetSpriteSelfLight(0);
        node.Reset();
        card.LoadStandEffect();
        card.LoadCardShowEffect(null);
        yield return Wait.Seconds(1);
    }
}
