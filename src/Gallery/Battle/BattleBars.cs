/*
 * Plays a scripted fight without end to show the battle's bars, buffs and floating texts. Start
 * lays the ground and prepares loader and pool, and Play then waits for the loader, builds player,
 * hub and the two sheets, places the actors and repeats its list of blows. Strike, Volley, Heal,
 * Buff and Call find actors by name in roles and drive their animators, their Hud and the texts.
 * Critical blows set shaking, which Update turns into a tremor of the camera around eye.
 */
using System.Collections;
using Ostrel.Battle;

namespace Gallery;

/// <summary>What floats over a battle: bars that fall, a boss's layers, buff icons, and numbers that pop.</summary>
public sealed class BattleBars : Demo
{
    const string Folder = "art/battle/hud/";

    /// <summary>
    /// Keyed by hero name, so a hero can stand here only once. Place also derives positions and ids
    /// from the count.
    /// </summary>
    readonly Dictionary<string, Role> roles = new();
    BattleComponentHub hub;
    BattleFloatTextManager texts;
    Vector3 eye;
    float shaking;

    public override void Start()
    {
        HeroStage.Ground("meadow");
        new GameObject("Loader").AddComponent<Ostrel.Base.AssetLoader>();
        Ostrel.Base.GameObjectPool.Initialize();
        // Read after Ground has placed the camera. Update adds its offset to this fixed point, so
        // shaking can't make the camera drift.
        eye = Camera.main.transform.position;
        StartTask(Play());
    }

    IEnumerator Play()
    {
        while (!Ostrel.Base.AssetLoader.IsReady) yield return null;
        var player = new GameObject("Battle").AddComponent<BattlePlayer>();
        hub = new GameObject("Stage").AddComponent<BattleComponentHub>();
        hub.transform.SetParent(player.transform, false);
        hub.battleCamera = Camera.main;
        player.hub = hub;
        // Both sheets must exist before what follows: Place hangs each Hud under hudManager, and
        // the blows write to texts. Sheet itself needs the hub and its battleCamera.
        hub.hudManager = Sheet<BattleHudManager>("bars");
        texts = Sheet<BattleFloatTextManager>("texts");

        Place("bram", -2.3f, -2.6f, "actor", 12400, "ziran");
        Place("toro", 0, -2.2f, "actor", 15800, "chaoren");
        Place("kip", 2.3f, -2.6f, "actor", 8800, "jixie");
        Place("ilva", -1.3f, -5.4f, "actor", 7600, "duoluo");
        Place("mia", 1.3f, -5.4f, "actor", 7900, "shenming");
        Place("fenn", -2.7f, 2.2f, "enemy", 8200, "lvzhe");
        Place("grum", 0.4f, 4, "boss", 96000, "", isBoss: true);
        // Gives the new objects a frame to start before the manager is initialized.
        yield return null;
        hub.hudManager.InitializeAfterLoad();
        hub.hudManager.FadeInBar();
        yield return Wait.Seconds(0.6f);

        while (true)
        {
            yield return Strike("bram", 0.36f, "fenn", 1860, 30);
            yield return Strike("toro", 0.4f, "grum", 31250, 45, crit: true);
            Buff("grum", 1, "defence_down");
            yield return Wait.Seconds(0.5f);
            yield return Strike("grum", 0.6f, "toro", 9700, 60, crit: true);
            Buff("toro", 2, "stun");
            yield return Volley("kip", "grum", 4, 5400);
            Buff("kip", 3, "attack_up");
            // The same id and icon again, to show a repeated buff next to a single one, id 4.
            Buff("kip", 3, "attack_up");
            Buff("kip", 4, "speed_up");
            yield return Wait.Seconds(0.9f);
            Call("mia", "skill_name", "Morning Light");
            yield return Wait.Seconds(0.5f);
            foreach (string friend in new[] { "bram", "toro", "kip" }) Heal(friend, 3100);
            roles["bram"].node.Hud.AnimateSp(5000);
            yield return Wait.Seconds(1);
            yield return Strike("fenn", 0.3f, "bram", 2400, 30);
            yield return Strike("ilva", 0.4f, "fenn", 4900, 20, crit: true);
            Buff("fenn", 5, "burn");
            // More than is left: of 96000, the blow of 31250 and the volley of 4 * 5400 leave
            // 43150. This drives the boss's bar past its end.
            yield return Strike("kip", 0.27f, "grum", 128000, 40);
            yield return Wait.Seconds(1.5f);
            // Without this, the buffs of one round would carry over into the next.
            foreach (Role role in roles.Values) role.node.Hud.ClearAllBuff();
            hub.hudManager.Reset();
        }
    }

    T Sheet<T>(string name) where T : BattleComponent
    {
        // Under the stage from its first moment, since parts look for it when they wake.
        GameObject made = Copy(HeroStage.Load<GameObject>(Folder + name + ".prefab"), hub.transform, false);
        made.GetComponent<Canvas>().worldCamera = hub.battleCamera;
        return made.GetComponent<T>();
    }

    void Place(string hero, float x, float z, string bars, int hp, string faction, bool isBoss = false)
    {
        // The count grows only at the end of the method, so position and id agree: the first actor
        // gets position 0 and id 1.
        var role = new Role(null) { position = roles.Count };
        role.Init((uint)roles.Count + 1);
        role.SetHud(role.id, hp, 40, hp, 100, 30 + roles.Count, faction, false, isBoss ? 5 : 0, false);
        var node = new GameObject("node of " + hero).AddComponent<BattleActorNode>();
        // Actors with negative z look ahead and the others are turned round, so that the two sides
        // face each other.
        node.transform.SetPose(new Vector3(x, 0, z), Rotation.Euler(0, z < 0 ? 0 : 180, 0));
        node.Hud = Copy(HeroStage.Load<GameObject>(Folder + bars + ".prefab"), hub.hudManager.transform, false).GetComponent<BattleHud>();
        node.Hud.manager = hub.hudManager;
        node.AttachActor(HeroStage.Make(hero, null), true, false);
        node.Hud.SetData(role.hudData);
        role.node = node;
        roles[hero] = role;
    }

    /// <param name="attacker">Who strikes.</param>
    /// <param name="lands">Seconds into the blow.</param>
    /// <param name="target">Who is struck.</param>
    /// <param name="damage">Hit points.</param>
    /// <param name="energy">What the attacker gains.</param>
    /// <param name="crit">A blow to remember.</param>
    IEnumerator Strike(string attacker, float lands, string target, int damage, int energy, bool crit = false)
    {
        roles[attacker].node.card.animator.SetTrigger("Ability");
        // The blow counts only when the animation reaches its target, a moment that differs from
        // hero to hero; a wrong value makes number and flash come too early or too late.
        yield return Wait.Seconds(lands);
        Card hit = roles[target].node.card;
        Hurt(target, damage, crit ? "crit" : "normal");
        roles[attacker].node.Hud.AnimateMp(energy);
        hit.SetSpriteSelfLight(crit ? 1 : 0.8f);
        if (crit)
        {
            shaking = 0.25f;
            Animator blow = roles[attacker].node.card.animator;
            yield return Wait.Seconds(0.03f);
            // Both animators nearly stop for a tenth of a second to give the blow weight. Both
            // must be set back to 1, or they would crawl through all later animations.
            blow.speed = hit.animator.speed = 0.05f;
            yield return Wait.Seconds(0.1f);
            blow.speed = hit.animator.speed = 1;
        }
        // Falls by 8 per second, so the flash is over in about 0.1 seconds whatever the frame
        // rate.
        for (float glow = 0.8f; glow > 0; glow -= Clock.deltaTime * 8)
        {
            hit.SetSpriteSelfLight(glow);
            yield return null;
        }
        // The loop ends with its last positive value still applied, so the glow needs an explicit
        // zero.
        hit.SetSpriteSelfLight(0);
        yield return Wait.Seconds(0.45f);
    }

    /// <summary>Many hits, and one text that counts them.</summary>
    IEnumerator Volley(string attacker, string target, int hits, int damage)
    {
        Role role = roles[target];
        // Selects the other ability for the volley. It is set back to 0 below, since Strike sets
        // only the trigger and would otherwise play this one again.
        roles[attacker].node.card.animator.SetInt("Skill", 1);
        roles[attacker].node.card.animator.SetTrigger("Ability");
        yield return Wait.Seconds(0.3f);
        BattleFloatText sum = null;
        for (int i = 0; i < hits; i++)
        {
            // The hits climb in a zigzag: (-70, -50), (20, -28), (-70, -6), (20, 16).
            Hurt(target, damage, "hits", new Vector2(i % 2 * 90 - 70, i * 22 - 50));
            texts.CalculateTextScale(texts.styles.GetStyleByName("total"), [-damage], role, i);
            // Shows the running total: -5400, -10800, -16200, -21600. The text of the hit before
            // is handed back in as sum, null on the first hit, and the returned id finds the one
            // to hand on.
            int id = texts.FloatText("total", "-" + damage * (i + 1), role.node.transform, 0, false, new Vector2(0, 70), role, sum, "total", i, null);
            sum = texts.FindFloatText(id);
            yield return Wait.Seconds(0.16f);
        }
        roles[attacker].node.card.animator.SetInt("Skill", 0);
        yield return Wait.Seconds(0.6f);
    }

    void Hurt(string target, int damage, string style, Vector2 offset = default)
    {
        Role role = roles[target];
        role.node.card.animator.SetTrigger("Hit");
        // The bar takes a signed change, negative here and positive in Heal, while the text gets
        // its sign as a character.
        role.node.Hud.AnimateHp(-damage, 0, role.id, damage);
        texts.FloatTextFromEpisode(style, "-" + damage, role, 0, false, offset, role, null);
    }

    void Heal(string target, int amount)
    {
        roles[target].node.Hud.AnimateHp(amount, 0, roles[target].id, 0);
        texts.FloatTextFromEpisode("heal", "+" + amount, roles[target], 0.1f, false, Vector2.zero, roles[target], null);
    }

    void Buff(string target, int id, string icon)
    {
        Role role = roles[target];
        role.node.Hud.AddBuff(role, id, icon);
        // The ending of the icon's name picks the colours: "attack_up" takes the first set, "burn"
        // and "defence_down" the second. The name with spaces for underscores is also the text
        // shown.
        bool helps = icon.EndsWith("up");
        texts.FloatTextFromEpisode("buff_en", icon.Replace('_', ' '), role, 0.35f, false, Vector2.zero, role, helps ? "fff6c0-ffc83c-5a2600" : "ffffff-ff9ae6-4a0a4c");
    }

    void Call(string caster, string style, string words)
    {
        roles[caster].node.card.animator.SetTrigger("SpecialAbility");
        texts.FloatTextFromEpisode(style, words, roles[caster], 0, false, Vector2.zero, roles[caster], null);
    }

    public override void Update()
    {
        if (Camera.main == null) return;
        shaking = MathF.Max(0, shaking - Clock.deltaTime);
        // The time left is also the strength: 0.25 seconds start at an offset of 0.125, which
        // shrinks to nothing, and at zero the camera rests exactly on eye. The unequal rates, 90
        // and 74, keep it from simply circling.
        Camera.main.transform.position = eye + new Vector3(MathF.Sin(Clock.time * 90), MathF.Cos(Clock.time * 74)) * (0.5f * shaking);
    }
}
