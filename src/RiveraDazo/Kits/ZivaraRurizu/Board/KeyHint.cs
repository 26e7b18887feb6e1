/*
 * Flies a copy of a key to the padlock while there is a padlock and no move has been made. Update
 * is gate and timer in one: it starts the flights, and removes the copy once the hint is unwanted.
 * Fly builds the copy and ties the tweens to it, so they end together.
 */
namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Until the first move a likeness of the key flies to the padlock again and again: whoever frees its rope opens that.</summary>
public class KeyHint : Component
{
    const float Pause = 1.4f, Flight = 1.2f;

    Transform key;
    float next;

    public override void Update()
    {
        bool isWanted = LockManager.instance.curLocker != null && ZivaraRurizuGame.instance.moves == 0;
        if (!isWanted)
        {
            if (key != null) Destroy(key.gameObject);
            // Pushed ahead every unwanted frame, so the first flight starts 1.4 seconds after the
            // hint becomes wanted.
            next = Clock.time + Pause;
        }
        else if (Clock.time >= next && RopeManager.instance.ropes.Values.FirstOrDefault(rope => rope.Key.activeInHierarchy) is var holder && holder != null)
        {
            // Growing takes 0.3 seconds and flying 0.9; the next start is 2.6 seconds away, after
            // this copy is gone.
            next = Clock.time + Flight + Pause;
            Fly(holder.Key, LockManager.instance.curLocker.transform);
        }
    }

    void Fly(GameObject original, Transform padlock)
    {
        key = Copy(original, transform).transform;
        key.position = original.transform.position + Vector3.back * 0.3f;
        key.localScale = original.transform.lossyScale;
        // LockManager colours the key through a block, not its material, so the block is carried
        // over.
        var color = new MaterialBlock();
        original.GetComponentInChildren<MeshRenderer>().GetBlock(color);
        key.GetComponentInChildren<MeshRenderer>().SetBlock(color);
        Tweens.Sequence()
            .Append(key.TweenScale(key.localScale * 1.8f, 0.3f))
            .Append(key.TweenPosition(padlock.position + Vector3.back * 0.4f, Flight - 0.3f).Ease(Ease.QuadInOut))
            .OnEnd(() =>
            {
                Destroy(key.gameObject);
                padlock.PunchScale(new Vector3(0.35f, 0.35f, 0.35f), 0.5f);
            })
            .TiedTo(key.gameObject);
    }
}
