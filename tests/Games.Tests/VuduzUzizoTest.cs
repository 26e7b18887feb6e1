using vuskVuduzUzizo.Plugins.Merovin.YebCore.ResourceManager;
using vuskVuduzUzizo.SampleFrame02.Scripts.Base.Manager.Manager;
using vuskVuduzUzizo.SampleFrame02.Scripts.UI.UI;
using vuskVuduzUzizo.Scripts.Common;

namespace Games.Tests;

/// <summary>Opens brain-teasers by the number of their template and touches what lies in them by name.</summary>
public abstract class VuduzUzizoTest : ClientTest
{
    PlayScope game;

    /// <summary>Opens the level whose template has this number.</summary>
    protected void Open(int template)
    {
        if (game is null)
        {
            EventManager.Instance.AddListener(EventDefine.START_LEVEL, Remember);
            Open("vuduzuzizo");
        }
        if (GameObject.Find("ResultPanel") != null) InGame(() => UIManager.Instance.Close("ResultPanel", null));
        InGame(() => LevelMgr.Instance.Open(LevelConfig.Instance.Infos(ResourceLoad.CurLang).FindIndex(info => info.Index == template) + 1));
        host.Step(2);
    }

    /// <summary>Calls something as the game itself would: what the test makes on its own belongs to the client, and the game may not touch it.</summary>
    protected void InGame(Action call)
    {
        game.Run(call);
        host.Step();
    }

    void Remember()
    {
        game = PlayScope.current;
        EventManager.Instance.RemoveListener(EventDefine.START_LEVEL, Remember);
    }

    /// <summary>In the level, or else anywhere: the feast behind the card has figures of the same names.</summary>
    protected static Transform Thing(string name)
    {
        Transform inLevel = LevelMgr.Instance.curLevel.GetComponentsInChildren<Transform>().FirstOrDefault(t => t.name == name);
        return inLevel != null ? inLevel : GameObject.Find(name).Exists(out GameObject found) ? found.transform : throw new InvalidOperationException("There is no " + name + " in this level");
    }
    protected static Vector2 PlaceOf(string name) => PlaceOf(Thing(name).position);
    protected static Vector2 PlaceOf(Vector3 point) => GameMgr.I.MainCamera.WorldToScreenPoint(point);

    /// <summary>Presses a thing in its middle, and lets its mark pass.</summary>
    protected void Press(string name) => Press(name, rest: 70);

    protected void Press(string name, int rest) => Tap(PlaceOf(name), held: 3, after: rest);

    /// <summary>Drags a thing to a place in the world.</summary>
    protected void Drag(string name, Vector3 to) => Drag(PlaceOf(name), PlaceOf(to), frames: 12, held: 2, after: 2);

    protected void Drag(string name, string to) => Drag(name, Thing(to).position);

    /// <summary>A quick stroke from one place to another.</summary>
    protected void Cut(Vector3 from, Vector3 to)
    {
        hand.Press(PlaceOf(from), after: 2);
        hand.Move(PlaceOf(to), after: 2);
        hand.Lift(PlaceOf(to), after: 2);
    }

    /// <summary>To and fro, from the top of a field to its bottom.</summary>
    protected void Rub(string brush, Vector3 middle, float right, float up, float step = 0.7f)
    {
        for (float y = up; y >= -up; y -= step)
        {
            Drag(brush, middle + new Vector3(-right, y));
            Drag(brush, middle + new Vector3(right, y));
        }
    }

    /// <returns>Whether this panel stays away for so many frames.</returns>
    protected bool Waits(string panel, int frames)
    {
        for (int i = 0; i < frames; i++)
        {
            host.Step();
            if (GameObject.Find(panel) != null) return false;
        }
        return true;
    }

    /// <summary>Does what solves the level, and sees that the result comes.</summary>
    protected void Solve(Action answer)
    {
        Assert.True(GameObject.Find("ResultPanel") == null, "The level was solved before its answer was given");
        answer();
        Assert.False(Waits("ResultPanel", 600), "The answer does not solve the level");
    }
}
