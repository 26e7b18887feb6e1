/*
 * Registers packages, models and sounds with BundleLoader, sets the scale of the interface and
 * only then opens WndArmoury, since the windows ask for their assets by name. WndArmoury keeps the
 * coins and the chosen weapon; its buttons change the controller, whose changed event redraws the
 * name and the model. Take pays and opens WndTaken on top for the chosen index. OnDestroy clears
 * the shared managers, so that a later Start does not meet their old content.
 */
using ZizedOzoziru.QoppCore;
using ZizedOzoziru.UiKit;

namespace Gallery;

/// <summary>
/// Two windows on the ninja game's framework: weapons that a finger turns, and a card above them for the one that was taken. Their
/// packages need others, which come and go with them.
/// </summary>
public sealed class Armoury : Demo
{
    const string Folder = "assetbundle/";
    const int Price = 50;

    /// <summary>
    /// The controller's selectedIndex is used as an index here, so it needs a page for each entry.
    /// The template is part of the model's path both when it is registered and when it is shown.
    /// </summary>
    static readonly (string template, string name)[] weapons = [("kunai", "Kunai 苦无"), ("star", "Throwing star 手里剑"), ("dagger", "Dagger 匕首")];

    public sealed class WndArmoury() : WindowBase("Armoury", "WndArmoury")
    {
        int coins = 250;

        public UiController weapon { get; private set; }
        public Ex3DHolder holder { get; private set; }

        protected override void DoInit()
        {
            // In this window weapon is a controller; in WndTaken it is a plain index.
            weapon = FindController("Ctrl_Weapon");
            holder = (Ex3DHolder)FindObject("m_3DHolder");
            holder.CanRotation = true;
            weapon.changed += ShowWeapon;
            FindObject("m_Btn_Next").Get<Button>().onClick.AddListener(() => Change(1));
            FindObject("m_Btn_Back").Get<Button>().onClick.AddListener(() => Change(-1));
            FindObject("m_Btn_Take").Get<Button>().onClick.AddListener(Take);
            // The event comes only with a change, so the first weapon is drawn by a direct call.
            ShowWeapon();
            ShowCoins();
        }

        protected override void OnShown() => FindTransition("Ani_Enter").Play();

        void Change(int step)
        {
            InstanceManager.Sound.Play2DEffect("Audio/click");
            // Adding the length keeps a step back from 0 in range: (0 - 1 + 3) % 3 = 2. Setting
            // the index raises changed, which calls ShowWeapon.
            weapon.selectedIndex = (weapon.selectedIndex + step + weapons.Length) % weapons.Length;
        }

        void Take()
        {
            coins -= Price;
            ShowCoins();
            new WndTaken(weapon.selectedIndex).ShowWnd();
        }

        void ShowCoins()
        {
            FindObject("m_Txt_Coins").Get<Label>().text = coins.ToString();
            // Switches the button off once the price can no longer be paid, which keeps the coins
            // from going below zero: 250 last for five weapons at 50.
            FindObject("m_Btn_Take").Get<Button>().interactable = coins >= Price;
        }

        void ShowWeapon()
        {
            FindObject("m_Txt_Name").Get<Label>().text = weapons[weapon.selectedIndex].name;
            holder.SetModel("battle/weapon/" + weapons[weapon.selectedIndex].template, Vector3.one * 300, new Vector3(0, 25, -25));
        }
    }

    public sealed class WndTaken : WindowBase
    {
        readonly int weapon;

        /// <summary>
        /// The index is stored as a number, so the card keeps its weapon whatever the window below
        /// selects later.
        /// </summary>
        public WndTaken(int weapon) : base("Armoury", "WndTaken") => (this.weapon, mIsFullScreen, modal) = (weapon, false, true);

        protected override void DoInit()
        {
            var holder = (Ex3DHolder)FindObject("m_3DHolder");
            holder.SetModel("battle/weapon/" + weapons[weapon].template, Vector3.one * 190, new Vector3(0, 0, -25));
            holder.SetAutoRotation(true, 2);
            FindObject("m_Btn_Close").Get<Button>().onClick.AddListener(Close);
        }

        protected override void OnShown()
        {
            FindTransition("Ani_Pop").Play();
            InstanceManager.Sound.Play2DEffect("Audio/win");
        }

        void Close()
        {
            Dispose();
            ExUIPackage.UnloadPackage(mPkgName);
        }
    }

    public WndArmoury window { get; private set; }

    public override void Start()
    {
        var camera = gameObject.AddComponent<Camera>();
        (camera.clearFlags, camera.backgroundColor) = (CameraClear.Color, Palette.Get("ink"));
        gameObject.AddComponent<EventSystem>();

        // A game's entry is handed all this by the client.
        TimerUtils.RemoveLock = false;
        Hand<TextAsset>("config/json/ui_packagedata.json");
        // The two common packages are registered ahead of the windows' own, which needs others to
        // be there.
        foreach (string package in new[] { "common", "res_common", "armoury" }) Hand<PackageContent>(Folder + "ui/" + package + "/" + package + ".asset");
        foreach ((string template, _) in weapons) Hand<GameObject>(BundleLoader.SubBattlePath("battle/weapon/" + template));
        // The first path is only the key under which the clip is asked for; the clip itself is
        // read from the second.
        BundleLoader.AddLoadedObject(Folder + "audio/bgm.mp3", HeroStage.Load<SoundClip>("sound/calm2.wav"));
        foreach (string effect in new[] { "click", "win" }) BundleLoader.AddLoadedObject(Folder + "audio/" + effect + ".wav", HeroStage.Load<SoundClip>("sound/" + effect + ".wav"));

        UiRoot.Instance.SetContentScale(1080, 1920);
        window = new WndArmoury();
        window.ShowWnd();
        InstanceManager.Sound.PlayBackground("Audio/bgm", 0.3f);
    }

    /// <summary>
    /// The short name is the key, and the full path made from it is where the asset is read.
    /// </summary>
    static void Hand<T>(string name) where T : EngineObject => BundleLoader.AddLoadedObject(name, HeroStage.Load<T>(BundleLoader.FullPath(name)));

    public override void OnDestroy()
    {
        InstanceManager.Destroy();
        ExUIPackage.ClearAllData();
        UiRoot.Reset();
        // The loader was filled first and is cleared last, after the sound and interface that use
        // its assets.
        BundleLoader.Clear();
    }
}
