using AttackHole;

namespace Games.Tests;

/// <summary>Steers the hole to whatever is worth the way, with a hand that is a little unsure, and then holds one weapon after the other.</summary>
/// <param name="hasPlan">He throws the strongest first.</param>
sealed class HolePlayer(bool hasPlan = false)
{
    static readonly Vector2 middle = new(540, 620);
    readonly List<Transform> things = [];
    Transform aim;

    static GameManager game => GameManager.Getinstance;
    static Camera eye => game.canvasmanager.GetComponent<Canvas>().worldCamera;

    public Fingers Touch(int frame)
    {
        if (frame < 20) return null;
        if (frame < 22) return middle;
        if (game.countDown.fcountime > 0) return Steer(frame);
        return game.monster.batk ? Throw(frame) : null;
    }

    Fingers Steer(int frame)
    {
        if (things.Count == 0) things.AddRange(game.levelManager.transform.GetChild(1).Cast<Transform>());
        if (aim == null || frame % 15 == 0) aim = Choose();
        if (aim == null) return middle;
        Vector3 way = aim.GetComponent<Collider>().bounds.center - game.transPlayer.position;
        return middle + new Vector2(Tilt(way.x), Tilt(way.z)) + new Vector2(frame % 7 - 3, frame % 5 - 2) * 2;
    }

    /// <summary>The stick is pushed to a side or not; a little off the line does not matter.</summary>
    static float Tilt(float off) => MathF.Abs(off) < 0.3f ? 0 : MathF.Sign(off) * 120;

    /// <summary>What lies near, with much around it that falls already.</summary>
    Transform Choose()
    {
        Vector3 hole = game.transPlayer.position;
        Transform[] left = [.. things.Where(thing => thing.gameObject.activeInHierarchy && thing.position.y > -0.5f && game.getDown.BOnTag(thing))];
        return left.MaxBy(thing => left.Where(other => (other.position - thing.position).magnitude < 2.4f).Sum(other => WeaponKind.All[WeaponKind.Of(other.tag)].points) / (2.5f + (thing.position - hole).magnitude));
    }

    Fingers Throw(int frame)
    {
        WeaponAtk[] buttons = [.. game.canvasmanager.AttackBtn.GetComponentsInChildren<WeaponAtk>().Where(button => !button.brunout)];
        if (hasPlan) buttons = [.. buttons.OrderByDescending(button => button.transform.parent.tag)];
        return buttons.Length == 0 || frame % 50 == 0 ? null : (Vector2)eye.WorldToScreenPoint(buttons[0].transform.position);
    }
}
