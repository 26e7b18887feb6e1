/*
 * Gives scripts static calls to show a card's effect and to read or set options of cards, roles
 * and skill effects. It keeps nothing itself: values go to the object passed in, to
 * SkillEffectConfig or to the current BattlePlayer. Null is tolerated by some calls and not by
 * others, so check the one you use.
 */
using Ostrel.Battle;
using Ostrel.Script;

/// <summary>Settings of cards and actors for scripts.</summary>
[ScriptSlots]
public class CardHelper : Component
{
    /// <param name="card">Shows its own effect.</param>
    /// <param name="callback">Called once the effect is there.</param>
    public static void PlayerStandEffect(Card card, ScriptFunction callback)
    {
        if (card == null) return;
        card.LoadCardShowEffect(isShown =>
        {
            // The callback serves for one answer: it runs only if the effect is shown, but is
            // disposed of either way.
            if (isShown) callback?.Run();
            callback?.Dispose();
        });
    }

    public static bool CardHaveShowEffect(Card card) => card != null && card.config != null && !string.IsNullOrEmpty(card.config.cardShowEffectPath);

    // Kept for scripts: it changes nothing.
    public static void SetEffIsOpenDestroy(bool isOpen) { }
    public static void SetEffIsOpenDestroy2(bool isOpen) => SkillEffectConfig.isOpenDestroy2 = isOpen;
    public static void SetIsOpenTimelineActiveControl(bool isOpen) => SkillEffectConfig.isOpenTimelineActiveControl = isOpen;
    public static Vector3 GetOffsetPos(Card card) => card == null ? Vector3.zero : GetConfigOffsetPos(card.config);
    public static Vector3 GetConfigOffsetPos(CardConfig config) => config == null ? Vector3.zero : config.cardOffsetPos;
    /// <summary>
    /// The card must exist here and in GetIsBoss, as must the role in the two calls for roles
    /// below.
    /// </summary>
    public static void SetIsBoss(Card card, bool isBoss) => card.isBoss = isBoss;
    public static bool GetIsBoss(Card card) => card.isBoss;
    public static void SetRoleIsBoss(Role role, bool isBoss) => role.isBoss = isBoss;
    public static bool GetRoleIsBoss(Role role) => role.isBoss;
    /// <summary>
    /// Without a player the value is dropped, not kept for the next one.
    /// </summary>
    public static void SetBossScale(float bossScale) { if (BattlePlayer.Instance != null) BattlePlayer.Instance.bossScale = bossScale; }
    public static void SetRoleIsPvpEnemy(Role role, bool isPvpEnemy) { if (role is not null) role.isPvpEnemy = isPvpEnemy; }
    /// <summary>
    /// A null role counts as no PvP enemy.
    /// </summary>
    public static bool GetRoleIsPvpEnemy(Role role) => role?.isPvpEnemy == true;
}
