/*
 * Shows the heroes one by one in an endless coroutine. Start sets up camera, label, loader and a
 * single UIActorNode; Show then waits for the loader and, for each name, attaches a fresh hero and
 * companion, triggers the show, turns the hero round and clears up. The node is reused for every
 * hero, so it must be emptied before the next pair is attached.
 */
using System.Collections;
using Ostrel.Battle;

namespace Gallery;

/// <summary>Actors as screens outside battles show them: one after the other sways, cheers and turns round, with a companion.</summary>
public sealed class HeroScreen : Demo
{
    UIActorNode node;

    public override void Start()
    {
        var sheet = new Sheet();
        var camera = FindObject<Camera>();
        (camera.orthographic, camera.orthographicSize) = (true, 2.4f);
        Rotation down = Rotation.Euler(12, 0, 0);
        // Moving back 20 units along the tilted view and then up by 1.1 keeps the point (0, 1.1,
        // 0) in the middle of the picture.
        camera.transform.SetPose(down * new Vector3(0, 0, -20) + new Vector3(0, 1.1f, 0), down);
        new GameObject("Loader").AddComponent<Ostrel.Base.AssetLoader>();
        node = new GameObject("Node").AddComponent<UIActorNode>();
        (node.maxAngleY, node.isApplyOffset) = (14, true);
        Label name = Sheet.Text(sheet.canvas, "", 64, "ink", 0, 760, 900, 100);
        StartTask(Show(name));
    }

    IEnumerator Show(Label name)
    {
        while (!Ostrel.Base.AssetLoader.IsReady) yield return null;
        for (int i = 0; ; i++)
        {
            // The counter has no end; the remainder wraps it round the names. The label's text is
            // also the name the hero is made from.
            name.text = HeroStage.names[i % HeroStage.names.Length];
            GameObject hero = HeroStage.Make(name.text, null), companion = HeroStage.Make("kip", null);
            node.AttachActor(hero, true, false);
            node.AttachSummonActor(companion, false);
            companion.transform.localPosition = new Vector3(-0.82f, 0, 0.3f);
            companion.transform.localScale *= 0.45f;
            yield return Wait.Seconds(0.5f);
            node.AttackTrigger("ShowTrigger", true, "Show");
            node.card.LoadCardShowEffect(null);
            yield return Wait.Seconds(1.2f);
            node.InitAnimatior();
            // At 300 degrees a second a full turn takes 1.2 seconds. The last frame may stop at,
            // say, 357, so the angle is set back to 0 afterwards.
            for (float turn = 0; turn < 360; turn += Clock.deltaTime * 300)
            {
                node.angleY_Rotate = turn;
                yield return null;
            }
            node.angleY_Rotate = 0;
            yield return Wait.Seconds(0.5f);
            node.Reset();
            // The actor leaves the node before its object is destroyed, so the node is not left
            // holding a dead one.
            node.DettachActor();
            Destroy(hero);
            Destroy(companion);
        }
    }
}
