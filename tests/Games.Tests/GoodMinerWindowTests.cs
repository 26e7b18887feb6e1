/*
 * Checks the windows of the mining game and the services beneath them: masks, closing, timers,
 * events, nodes, the loading bar and effects. The constructor sets up by hand what a running game
 * would have, namely a scene, a coroutine runner, a canvas and a mask, and serves window prefabs
 * from the templates dictionary. Callbacks write words into told, whose order shows what happened
 * first. Time passes through Frames, which drives both the host and the scene.
 */
using System.Collections;
using Engine.Testing;
using GoodMiner;
using Quenmoor;

namespace Games.Tests;

/// <summary>The claw miner's windows, and the small services that they use.</summary>
public sealed class GoodMinerWindowTests : EngineTest
{
    /// <summary>
    /// Static because the nested component Hook writes to it too, so the constructor has to empty
    /// it for each test.
    /// </summary>
    static readonly List<string> told = new();
    readonly Dictionary<string, GameObject> templates = new();

    public GoodMinerWindowTests()
    {
        told.Clear();
        SceneController.Instance.AttachScene(typeof(UniformScene));
        GI.SceneCtrl.CurScene.SceneCoroutine = new GameObject("SceneCoroutine").AddComponent<SceneCoroutineMono>();
        // The canvas object has to exist before InitCanvas is called.
        new GameObject("UICanvas").AddComponent<Canvas>();
        GI.UIMgr.InitCanvas();
        UIManager.Instance.prefabUIMask = Template("mask", typeof(Image), typeof(UIMask));
        GoldMinerEnter.Instance.resourceLoader = (path, arrived) => arrived(templates.GetValueOrDefault(path));
    }

    static GameObject Template(string name, params Type[] parts)
    {
        var made = new GameObject(name);
        made.SetActive(false);
        foreach (Type part in parts) made.AddComponent(part);
        GameObject template = Copier.Tree(made);
        DestroyNow(made);
        template.SetActive(true);
        return template;
    }

    void Frames(double seconds)
    {
        // Seconds are rounded up to whole frames at 60 a second, so 0.4 makes 24.
        for (int i = 0; i < Math.Ceiling(seconds * 60); i++)
        {
            host.Step();
            // The attached scene is updated by hand after each host step, so what it drives
            // doesn't move on by host.Step alone.
            GI.SceneCtrl.CurScene.Update();
        }
    }

    IEnumerator Waits(IUIMonoBehaviour window)
    {
        yield return window.WaitClose();
        told.Add("waited");
    }

    [Fact]
    public void A_window_closes_once_with_its_slowest_effect_and_takes_its_mask_along()
    {
        templates["shop"] = Template("shop", typeof(UIMonoBehaviour), typeof(UIShowHideWithFade), typeof(UIShowHideWithScale));
        IUIMonoBehaviour shop = GI.UIMgr.Create("shop", 1, PanelMaskMode.ClickDisappear, GI.UIMgr.AlertCanvas, result => told.Add("closed " + result), _ => told.Add("opened"));
        var window = (UIMonoBehaviour)shop;
        // The scaling is made slower than the fading, so that there is a moment at which one
        // effect is over and the other still runs.
        window.GetComponent<UIShowHideWithScale>().durationOut = 0.5f;
        Assert.Equal([shop], GI.UIMgr.GetAllPanelList());
        Transform canvas = GI.UIMgr.AlertCanvasTransform;
        // The mask is the first child, so it lies beneath the window and gets the click beside it.
        Assert.Equal(["mask(Clone)", "shop(Clone)"], Enumerable.Range(0, canvas.childCount).Select(i => canvas.GetChild(i).name));
        Frames(0.6);
        Assert.Equal(1, window.GetComponent<CanvasGroup>().alpha);

        GI.CoroutineMgr.StartCoroutine(Waits(shop));
        // The result is set before the click, because the closing callback hands it on as "closed
        // OK".
        shop.Result = UIResult.OK;
        canvas.GetChild(0).GetComponent<EventTrigger>().OnPointerClick(null);
        Frames(0.4);
        // Whoever waits for the closing goes on before the effects are over, while the callback
        // comes after the slowest. At 0.4 seconds the fade is done but the window still exists.
        Assert.Equal(["opened", "waited"], told);
        Assert.True(window != null && window.GetComponent<CanvasGroup>().alpha == 0);
        Frames(0.2);
        Assert.Equal(["opened", "waited", "closed OK"], told);
        // The variable still holds the object, but the engine's comparison tells a destroyed one
        // as null.
        Assert.True(window == null && canvas.childCount == 0 && GI.UIMgr.GetAllPanelList().Count == 0);
    }

    [Fact]
    public void A_window_without_effects_or_class_closes_at_once_and_a_missing_one_says_so()
    {
        templates["plain"] = Template("plain");
        // The template has no window component, yet Create returns something that can be closed.
        // It closes without a frame passing, and a second Close does nothing.
        IUIMonoBehaviour plain = GI.UIMgr.Create("plain", null, PanelMaskMode.None, _ => told.Add("closed"));
        plain.Close();
        plain.Close();
        Assert.Equal(["closed"], told);
        Assert.Null(GI.UIMgr.Create("nothing"));
        Expect("nothing");
    }

    class Hook : BaseMonoBehaviour
    {
        public override void OnNotify(ICommand command) => told.Add("heard");
    }

    /// <summary>
    /// The command does nothing itself; being sent is enough to reach OnNotify.
    /// </summary>
    class Throw : ICommand
    {
        public void Excute() { }
    }

    [Fact]
    public void What_a_component_began_ends_with_it()
    {
        var hook = new GameObject("hook").AddComponent<Hook>();
        hook.SetNotify();
        // A component may sign up for commands once, and a second try throws.
        Assert.Throws<QuenmoorFrameworkException>(hook.SetNotify);
        hook.StartTimer(_ => told.Add("timer"), 0);
        hook.AddEvent(typeof(TestGlobalEvent), _ => told.Add("event"));
        void All()
        {
            GI.CmdCtrl.SendCmd(new Throw());
            GI.EventCtrl.SendEvent(new TestGlobalEvent());
            // One frame lets the timer of zero seconds fire, which is why it comes after the
            // command and the event, both heard at once.
            Frames(1 / 60.0);
        }
        All();
        Assert.Equal(["heard", "event", "timer"], told);
        DestroyNow(hook.gameObject);
        All();
        Assert.Equal(3, told.Count);
    }

    class Coins : UINode;

    [Fact]
    public void An_element_has_one_node()
    {
        var window = new GameObject("window");
        var coins = new GameObject("coins");
        coins.transform.SetParent(window.transform);
        var node = new UINode { transform = window.transform };
        Coins found = node.Get<Coins>("coins");
        // The first Get fixes the node and its type: asking without a type gives the same node,
        // and asking for another type throws.
        Assert.Same(found, node.Get("coins"));
        Assert.Null(node.Get("gems"));
        Assert.Equal("对同一UI节点Get绑定不同类型", Assert.Throws<Exception>(() => node.Get<Other>("coins")).Message);
        DestroyNow(coins);
        Assert.True(found.IsDestroyed);
    }

    class Other : UINode;

    [Fact]
    public void Loading_fills_the_bar_in_a_few_steps()
    {
        var panel = new GameObject("loading");
        // Switched off while it is put together, so that the image and the callback are set before
        // the panel begins.
        panel.SetActive(false);
        var loading = panel.AddComponent<PPLoadingPanel>();
        loading.sliderImage = panel.AddComponent<Image>();
        loading.SetLodingEndDelegate(() => told.Add("loaded"));
        // This loader doesn't answer, so the bar has to reach its end without any file arriving.
        GoldMinerEnter.Instance.resourceLoader = (_, _) => { };
        panel.SetActive(true);
        Frames(1);
        Assert.InRange(loading.sliderImage.fillAmount, 0.1f, 0.9f);
        Frames(5);
        Assert.Equal(["loaded"], told);
    }

    [Fact]
    public void Effects_and_draws()
    {
        GameObject blast = Template("blast", typeof(ParticleSystem));
        GameObject made = GI.Effect.Create(blast, Vector3.one, null);
        var particles = made.GetComponent<ParticleSystem>();
        (particles.duration, particles.lifetime) = (0.2f, new(0.1f, 0.1f));
        GI.Effect.SetEndCallBack(made, param => told.Add("over " + param), 7);
        // The particles last at most 0.2 + 0.1 = 0.3 seconds, so one second is ample for the
        // callback and its parameter.
        Frames(1);
        Assert.Equal(["over 7"], told);
        Assert.Null(GI.Effect.Create("unknown", Vector3.zero, null));
        Expect("不存在该特效");
        GI.Effect.ClearEffects();
        host.Step();
        Assert.True(made == null);

        // The weight decides the index. A sum of zero or an empty list gives -1.
        Assert.Equal((1, -1, -1), (Utils.RandomIndex([0, 5, 0]), Utils.RandomIndex([0, 0]), Utils.RandomIndex([])));
        int firsts = Enumerable.Range(0, 1000).Count(_ => Utils.RandomIndex([1, 0, 3]) == 0);
        // Weight 1 of 4 means about 250 of 1000 draws, with 70 allowed either way.
        Assert.InRange(firsts, 180, 320);
        Assert.Equal([1, 2, 3, 4], Utils.GetDisorderList([4, 3, 2, 1]).Order());
    }
}
