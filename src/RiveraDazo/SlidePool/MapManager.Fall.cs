/*
 * Handles whoever goes over the edge, from the last step on the deck to the end of the game. Fall
 * is called when a slide ends on water; it sends the girl down a slide through Ride and
 * LeaveSlide, or hurls the figure off with Throw, while both hand the body from animation to
 * physics. It also decides the game: the player's fall loses, the last enemy's fall wins, and
 * EndLater reports either after a pause.
 */
using System.Collections;
using vusk.MiniGameBase;

namespace SlidePoolEnter;

partial class MapManager
{
    /// <summary>Seconds on a slide, and until the client hears of the last fall.</summary>
    const float SlideSeconds = 2.66666f, EndSeconds = 2;

    /// <summary>Until the player has bumped and stands.</summary>
    const float CheerDelay = 0.7f;

    void Fall(HumanController mover, int x, int y, int dirx, int diry)
    {
        // Has to be set before Settle below, which would otherwise write the fallen one into the
        // water cell; FindEnemy passes over him from now on as well.
        mover.isdead = true;
        Transform root = mover.ragdoll.transform.GetChild(0);
        // Rows grow towards negative z: a push down the sheet, dirx 1 and diry 0, gives (0, 0,
        // -1).
        var way = new Vector3(diry, 0, -dirx);
        Transform node = mapController.mapNodeList[x][y];
        // Where no slide stands, the girl falls like the others.
        if (mover.isGirl && node.childCount > 0) Ride(mover, node.GetChild(0).GetComponent<PathBehaviour>(), way);
        else StartTask(Throw(mover, way));

        MusicController.Instance.PlayUI(mover is PlayerController ? "boy" : mover.isGirl ? "girl" : "jifei");
        Collider own = mover.nodeRigidbody.GetComponent<Collider>();
        // The figure's own collider encloses its bones, and they would push each other apart once
        // it goes limp.
        foreach (Collider bone in mover.ragdoll.colliders) Physics.Ignore(own, bone);
        ShowFeeling((mover.isGirl ? mover.girlEmojiNode : mover.emojiNode).transform, root);

        if (mover is PlayerController self)
        {
            self.mark.SetActive(false);
            foreach (EnemyController enemy in GameManager.instance.enemyControllers) Cheer(enemy);
            EndLater(false, "lose");
        }
        else if (--EnemyNum == 0)
        {
            // Only enemies are counted down, since the player's fall is taken by the branch above.
            SlidePoolEnter.Instance.Celebrate();
            for (int i = 0; i < 2; i++) GameManager.instance.mainCamera.transform.GetChild(i).GetComponent<ParticleSystem>().Play();
            EndLater(true, "win");
            LookAtSwimmers();
            PlayerController player = GameManager.instance.playerController;
            // Marks the winner as out of play, so that Settle does not search for a further answer
            // and remind him to start again.
            player.isdead = true;
            LTimer.CreateTimer(this, CheerDelay, () => Cheer(player));
        }
        // Counts the fall as finished at once, not when the body lands, so the next swipe need not
        // wait for the tumbling.
        Settle(mover, x, y);
    }

    /// <summary>The card at the end covers the lower part of the picture, where some of them swim.</summary>
    static void LookAtSwimmers()
    {
        const float Back = 3, Seconds = 1.6f;
        Transform camera = GameManager.instance.mainCamera.transform;
        camera.TweenPosition(camera.position + Vector3.back * Back, Seconds).Delay(CheerDelay);
    }

    /// <summary>Whoever is still on the deck, towards the one who watches.</summary>
    static void Cheer(HumanController who)
    {
        // The list of enemies keeps those who fell, and a limp figure can't be animated.
        if (who.ragdoll.isLimp) return;
        who.transform.TweenRotation(new Vector3(0, 180, 0), 0.2f);
        who.animator.CrossFadeInSeconds("Cheer", 0.1f);
    }

    /// <summary>
    /// The task is kept so that OnClose can stop it before it reports a result.
    /// </summary>
    void EndLater(bool won, string sound) => endCoroutine = LTimer.CreateTimer(this, EndSeconds, () =>
    {
        SlidePoolEnter.Instance.GameOver(won);
        MusicController.Instance.PlayUI(sound);
    });

    static void ShowFeeling(Transform feelings, Transform above)
    {
        GameObject feeling = feelings.GetChild(Chance.Range(0, feelings.childCount)).gameObject;
        feeling.SetActive(true);
        feeling.GetComponent<ParticleSystem>().Play();
        feeling.GetComponent<FollowNode>().setTarget(true, above, Vector3.up, Rotation.identity);
    }

    void Ride(HumanController mover, PathBehaviour slide, Vector3 way)
    {
        mover.animator.Play("Move", 0, 0);
        mover.eyes[0].SetActive(false);
        mover.eyes[1].SetActive(true);
        Vector3[] points = [.. slide.paths.Select(p => p.position)];
        // Each point reached starts a short turn towards it; with 8 points a turn takes 2 / 8 =
        // 0.25 seconds. Physics takes over only at the end of the path.
        mover.transform.TweenPath(points, SlideSeconds, smooth: false, reached: i => mover.transform.TweenLookAt(points[i], 2f / points.Length))
            .Ease(Ease.Linear).OnEnd(() => StartTask(LeaveSlide(mover, way)));
    }

    /// <summary>
    /// The same steps as Throw with half the force and speed, as the slide has already carried her
    /// off the deck.
    /// </summary>
    IEnumerator LeaveSlide(HumanController mover, Vector3 way)
    {
        mover.nodeRigidbody.isKinematic = false;
        yield return Wait.Seconds(0.05f);
        Push(mover.nodeRigidbody, way * 300 + Vector3.up * 100);
        mover.ragdoll.Fall();
        yield return Wait.Seconds(0.02f);
        mover.ragdoll.root.velocity = way * 7.5f + Vector3.up * 15;
    }

    static IEnumerator Throw(HumanController mover, Vector3 way)
    {
        // A kinematic body ignores forces, so this comes before the push. The short waits let
        // physics move the body before it goes limp, and the limp figure settle before its hips
        // get their speed.
        mover.nodeRigidbody.isKinematic = false;
        Push(mover.nodeRigidbody, way * 600 + Vector3.up * 200);
        yield return Wait.Seconds(0.05f);
        mover.ragdoll.Fall();
        yield return Wait.Seconds(0.02f);
        // The hips alone: the limbs are dragged along, so the whole figure is slower.
        mover.ragdoll.root.velocity = way * 15 + Vector3.up * 30;
    }

    static void Push(Body body, Vector3 force)
    {
        body.AddForce(force);
        // Normalized, so that chance picks the axis of the spin but not its strength.
        body.AddTorque(Chance.rotation.eulerAngles.normalized, ForceMode.Acceleration);
    }
}
