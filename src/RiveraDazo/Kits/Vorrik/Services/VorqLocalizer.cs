/*
 * Ties a label to a key. Once the game is ready, Start subscribes to the text manager's changes
 * and has the label set when that manager is ready too, so it follows later language switches.
 */
namespace RiveraDazo.Kits.Vorrik;

/// <summary>Shows the text of a key in the language in use.</summary>
public abstract class VorqLocalizer<C> : Component where C : ICopy
{
    public string key = "";
    public Label text;

    public override void Start()
    {
        if (text == null) text = GetComponent<Label>();
        VorqGame<C>.RegisterOnAsyncInited(() =>
        {
            VorqLocalizeMgr<C> texts = VorqGame<C>.GetMgr<VorqLocalizeMgr<C>>();
            texts.onLanguageCsvLoaded += SetTextFromKey;
            texts.RegisterOnAsyncInited(SetTextFromKey);
        });
    }

    public void SetTextFromKey()
    {
        // The event can still call this after the component is destroyed, which the first check
        // catches.
        if (this != null && text != null && !string.IsNullOrEmpty(key)) text.text = VorqGame<C>.GetMgr<VorqLocalizeMgr<C>>().GetTranslate(key);
    }

    public void SetTextFromCS(string str) => text.text = str;

    /// <summary>
    /// Goes the other way: the label's present text becomes the key.
    /// </summary>
    public void SyncText()
    {
        if (text == null) text = GetComponent<Label>();
        if (text != null) key = text.text;
    }
}
