/*
 * Gathers the battle's notifications as static delegate fields, one delegate type for each kind of
 * message. Subscribers add themselves with += and remove themselves with -=, and the battle
 * invokes the field. As the fields are static, handlers outlive a single battle and hold on to
 * their objects until they are removed or Forget clears all fields.
 */
using System.Reflection;

namespace Ostrel.Battle;

/// <summary>What a battle tells the scripts and its own parts. Handlers are called in the order in which they came.</summary>
[ScriptSlots]
public class BattleEvent
{
    public delegate void LoadingEventHandler();
    public delegate void LoadingProgressEventHandler(float progress);
    public delegate void BattleEventHandler(string eventName);
    public delegate void RoundEventHandler(int round);
    public delegate void RoundActionBindHandler(TimelineDirector director, Timeline timeline, EpisodeAction e);
    public delegate void WeaponPowerEventHandler(string value);
    /// <summary>
    /// Returns a value, unlike the others. With several handlers the caller gets the result of the
    /// last one, though all of them run.
    /// </summary>
    public delegate string RequireBubbleTextHandler(int bubbleId);
    public delegate void BattleCutsceneHandler(int langID);
    public delegate void BattleSuspendHandler(int heroSID);
    public delegate void ClickNodeHandler(BattleActorNode node);
    public delegate void ShowTalkingBubble(int soundID);
    public delegate void BattleBossHpChangeInfo(long deltaHp, double hp, double maxHp);
    public delegate void BattleHpChangeInfo(long deltaHp, uint from, uint caster);
    public delegate void BattleRoleDeadInfo(uint roleID);
    public delegate void BattleLuaCallBack(string param, EngineObject BattleEvent);
    public delegate void BattleRolePropChangedHandler(uint caster, double propId, double prop1, double prop2, double prop3);
    public delegate void BattleRoleLoaded(Role role);
    public delegate void BattleBuffChangeCallback(uint roleID, int buffId, int buffLv, bool isActive);
    public delegate void BattleMpMaxCallback(BattleHud battleHud);
    public delegate void BattlePlayerClearHandler(bool isCleraEnd);

    /// <summary>
    /// These are plain fields, not events, so code elsewhere can also assign them, and a single =
    /// drops all handlers added before. A field without handlers is null, which whoever raises it
    /// must allow for.
    /// </summary>
    public static LoadingEventHandler OnLoadingBegin;
    public static LoadingEventHandler OnLoadingCompleted;
    public static LoadingProgressEventHandler OnLoadingProgressChanged;

    // Kept for scripts, though nothing calls them: the end of the battle comes with OnBattleEvent.
    public static BattleEventHandler OnBattleBegin;
    public static BattleEventHandler OnBattleEnd;
    public static BattleEventHandler OnBattleSkip;

    /// <summary>"BattleBegin", "BattleEnd" and "BattleSkip".</summary>
    public static BattleEventHandler OnBattleEvent; // Closing a player empties it.
    public static RoundEventHandler OnRoundBegin;
    public static RoundEventHandler OnRoundEnd; // Kept, never called.
    public static RoundActionBindHandler OnRoundActionBind;
    public static WeaponPowerEventHandler OnWeaponPowerChange;
    public static RequireBubbleTextHandler OnRequireBubbleText;
    public static BattleCutsceneHandler OnBattleDialog;
    public static BattleCutsceneHandler OnBattleNarration; // Kept, never called: narrations use OnBattleDialog.
    public static BattleSuspendHandler OnBattleSuspend;
    public static ClickNodeHandler OnClickNodeHandler; // Kept, never called.
    public static BattleSuspendHandler OnClickBattleSuspend;
    public static ShowTalkingBubble OnBubbleShow;
    public static BattleBossHpChangeInfo OnBattleBossHpChange;
    public static BattleHpChangeInfo OnBattleHpChange;
    public static BattleRoleDeadInfo OnRoleDeadInfo;
    public static BattleLuaCallBack OnBattleLuaCallBack;
    public static BattleBuffChangeCallback OnBattleBuffChangeCallback;
    public static BattleMpMaxCallback OnBattleMpMaxCallback;
    public static BattlePlayerClearHandler OnBattlePlayerClearHandler;
    public static BattleRolePropChangedHandler OnBattleRolePropChanged;
    public static BattleRoleLoaded OnBattleRoleLoaded;

    /// <summary>
    /// Also drops the handlers of the battle's own parts. BattleAssistant, for one, hears nothing
    /// more until its OnEnable runs again.
    /// </summary>
    internal static void Forget()
    {
        // GetFields returns the public fields, and the test keeps those whose type is a delegate
        // nested in this class. A new message is thus cleared too, if its field is public and its
        // delegate is declared here; one of type Action would keep its handlers. The first null
        // stands for the instance, which static fields do not need.
        foreach (FieldInfo field in typeof(BattleEvent).GetFields())
            if (field.FieldType.DeclaringType == typeof(BattleEvent)) field.SetValue(null, null);
    }
}
