/*
 * Plays two versions of an ultimate skill over a simple stage. Start builds the camera, backdrop,
 * one hero and the screen prefab that carries the manager, then schedules Show and ShowQuick,
 * which differ only in the prefab name they give to Play.
 */
using Ostrel.Base;
using Ostrel.Battle;

namespace Gallery;

/// <summary>The scene of an ultimate skill takes the screen, and leaves it to the stage again; then the quick one.</summary>
public sealed class UltimateSkill : Demo
{
    const string Folder = "art/effects/prefabs/ultimates/";

    public BattleOutsideSkillManager manager { get; private set; }

    public override void Start()
    {
        if (GameObjectPool.GetPrefabPool() is null) GameObjectPool.Initialize();
        var camera = new GameObject("Camera").AddComponent<Camera>();
        (camera.clearFlags, camera.orthographic, camera.orthographicSize) = (CameraClear.Color, true, 6.4f);
        Rotation down = Rotation.Euler(38, 0, 0);
        camera.transform.SetPose(down * new Vector3(0, 0, -30) + new Vector3(0, 0.8f, 0), down);
        Copy(HeroStage.Load<GameObject>("art/maps/battle/background/moonlight.prefab")).transform.SetPose(down * new Vector3(0, 0.52f, 20), down);
        HeroStage.Make("ilva", null).transform.position = new Vector3(0, 0, -2);
        Copy(HeroStage.Load<GameObject>(Folder + "holder.prefab"));
        manager = Copy(HeroStage.Load<GameObject>(Folder + "screen.prefab")).GetComponent<BattleOutsideSkillManager>();
        // The two calls get the same last number and start four seconds apart, so the full scene
        // comes before the quick one.
        CallLater(nameof(Show), 0.5f, 6);
        CallLater(nameof(ShowQuick), 4.5f, 6);
    }

    void Show() => Play("ilva");
    void ShowQuick() => Play("ilva_quick");

    /// <summary>
    /// Playing begins in the callback, when the manager reports the skill, not straight after the
    /// call.
    /// </summary>
    void Play(string name) => manager.TryLoadSkill(HeroStage.Load<GameObject>(Folder + name + ".prefab"), _ => manager.BegainPlay());
}
