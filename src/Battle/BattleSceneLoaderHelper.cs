using System.Globalization;
using Ostrel.Battle;
using Ostrel.Script;

/// <summary>Lets scripts answer for the scenes that only they know.</summary>
[ScriptSlots]
public class BattleSceneLoaderHelper : Component
{
    /// <param name="luaFunction">Says whether the battle's scene is loaded; nothing counts as yes.</param>
    public static void SetSceneLoadFunc(ScriptFunction luaFunction) => BattleSceneLoader.isSceneLoadedHandle = () =>
        luaFunction.Call() is not { Length: > 0 } answer || bool.TryParse(Convert.ToString(answer[0], CultureInfo.InvariantCulture), out bool isLoaded) && isLoaded;

    public static void SetSceneLoadFuncIfNull(ScriptFunction luaFunction) { if (BattleSceneLoader.isSceneLoadedHandle is null) SetSceneLoadFunc(luaFunction); }

    /// <param name="luaFunction">Gets true as an ultimate skill takes the screen, and false when it ends.</param>
    public static void SetOutSideSceneSwichFuc(ScriptFunction luaFunction) => BattleOutsideSkillManager.sceneSwitchCall = isEnter => luaFunction.Run(isEnter);
}
