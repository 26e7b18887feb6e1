/*
 * Plays the coin game under a launcher that starts and clears the pool, the windows, the message
 * handler and the dropping coroutine. Open builds the object tree for them and adds Game last. Win
 * sends a message, whose handler stops the drops and opens the praise window. Close clears the
 * launcher while its objects still exist, and then destroys the tree.
 */
using System.Collections;
using RiveraDazo.Kits.Launch;

namespace Gallery;

/// <summary>The coin game on the launch kit: managers that start and end in order, messages, a pool, and a window at the end.</summary>
public sealed class LaunchCoins : CoinGame
{
    enum Message { Won }

    sealed class Send : BaseSend<Message, Send>;

    sealed class Parts : ILaunchCopy
    {
        public static GameObject pool { get; set; }
        public static Action<string, Action<EngineObject>> loader => null;
    }

    sealed class Coins : ObjectPool<Coins, Parts>;

    sealed class Coin : Component
    {
        public LaunchCoins game;

        public override void Update()
        {
            if (game.Fall(transform)) Coins.Instance.Recycle(gameObject, true);
        }
    }

    sealed class Praise : BaseWindow<Parts>;

    sealed class Game : Launch<Game, Parts>
    {
        public LaunchCoins demo;

        protected override void ShowLoading() { }

        protected override void InitLogic()
        {
            Coins.Instance.Init();
            WindowMgr<Parts>.Instance.Init();
            Send.RegisterMsg(Message.Won, ShowPraise);
            CoDelegator<Parts>.Coroutine(DropCoins());
        }

        /// <summary>
        /// Goes through InitLogic's steps backwards. ShowPraise has to be unregistered, since the
        /// next round registers it again.
        /// </summary>
        protected override void ClearLogic()
        {
            Send.UnregisterMsg(Message.Won, ShowPraise);
            WindowMgr<Parts>.Instance.Clear();
            Coins.Instance.Clear();
        }

        static void ShowPraise(object[] _)
        {
            // DropCoins loops without end, so it has to be stopped from outside once the game is
            // won.
            CoDelegator<Parts>.StopAll();
            WindowMgr<Parts>.Instance.OpenWindow<Praise>();
        }

        IEnumerator DropCoins()
        {
            while (true)
            {
                demo.Drop(Coins.Instance.Get("coin", true));
                yield return Wait.Seconds(DropSeconds);
            }
        }
    }

    GameObject root;

    protected override void Open()
    {
        root = new GameObject("game");
        Parts.pool = Child(root, "parts");
        // An inactive parent keeps the coin and the window built below it from waking up and
        // updating here.
        Parts.pool.SetActive(false);
        GameObject coin = Copy(template, Child(Parts.pool, "Prefab").transform);
        // The same name as the key that DropCoins hands to Get.
        coin.name = "coin";
        coin.AddComponent<Coin>().game = this;

        // Gives "Win_Praise", taken from the type that OpenWindow is called with, so that renaming
        // the class changes both.
        GameObject window = Child(Child(Parts.pool, "UI"), "Win_" + nameof(Praise));
        window.AddComponent<Rectangle>();
        window.AddComponent<Praise>();
        window.AddComponent<WindowInfo>().animType = OpenAnimType.Scale;
        Sheet.Text(window.transform, "Well done! 真棒！", 110, "pink", 0, 200, 1000, 200).style = FontStyle.Bold;

        var screen = Child(root, "interface").AddComponent<UIRootTwoD<Parts>>();
        screen.normalCanvas = Child(screen.gameObject, "normal").AddComponent<Canvas>();
        // DropCoins reads demo, so it must be set before that loop's first pass.
        root.AddComponent<Game>().demo = this;
    }

    static GameObject Child(GameObject parent, string name)
    {
        var child = new GameObject(name);
        child.transform.SetParent(parent.transform, false);
        return child;
    }

    protected override void Win() => Send.SendMsg(Message.Won);

    protected override void Close()
    {
        Game.Instance.Clear();
        DestroyNow(root);
    }
}
