/*
 * Makes dialogs from templates and tracks which one is on top and which are open. ShowDialog deals
 * with the current dialog as the option says, makes the new one current, listens for its closing
 * and shows it. When one closes, OnClosed takes it off the list and, if it was on top, goes back
 * to the newest one left.
 */
namespace vuskPimzoZadiEnter;

/// <summary>Opens dialogs, one over the other.</summary>
public class DialogController : ScenePart<DialogController>
{
    /// <summary>On top.</summary>
    public Dialog current;

    /// <summary>Templates by <see cref="DialogType"/>.</summary>
    public Dialog[] baseDialogs = [];

    /// <summary>All open ones, the oldest first.</summary>
    public readonly List<Dialog> dialogs = new();

    public override void Awake()
    {
        base.Awake();
        Scenes.sceneLoaded += Forget;
    }

    public override void OnDestroy()
    {
        Scenes.sceneLoaded -= Forget;
        base.OnDestroy();
    }

    void Forget(Scene scene, SceneMode mode) => dialogs.Clear();

    /// <summary>
    /// Only makes the copy and notes its type, which is also the template's index. It is not listed
    /// or tracked until ShowDialog gets it, so callers can set it up in between.
    /// </summary>
    public Dialog GetDialog(DialogType type)
    {
        Dialog dialog = Copy(baseDialogs[(int)type], transform.position, transform.rotation, transform);
        dialog.dialogType = type;
        return dialog;
    }

    public void ShowDialog(DialogType type, DialogShow option) => ShowDialog(GetDialog(type), option);

    public void ShowDialog(Dialog dialog, DialogShow option)
    {
        if (current != null)
            switch (option)
            {
                case DialogShow.DONT_SHOW_IF_OTHERS_SHOWING:
                    Destroy(dialog.gameObject);
                    return;
                case DialogShow.REPLACE_ALL:
                    // A dialog without an animator closes at once and OnClosed then removes it
                    // from the list, so the loop needs a copy.
                    foreach (Dialog open in dialogs.ToArray()) open.Close();
                    dialogs.Clear();
                    break;
                case DialogShow.REPLACE_CURRENT:
                    current.Close();
                    break;
                case DialogShow.INACTIVE_CURRENT:
                    current.Hide();
                    break;
            }
        // Comes after the closing above, since OnClosed may have set current to an older dialog.
        // One that finishes its animation later is no longer current, and leaves this one on top.
        current = dialog;
        // SHOW_INACTIVE brings back a dialog that is already listed; subscribing again would run
        // OnClosed twice for it.
        if (option != DialogShow.SHOW_INACTIVE)
        {
            dialog.onDialogClosed += OnClosed;
            dialogs.Add(dialog);
        }
        dialog.Show();
    }

    void OnClosed(Dialog dialog)
    {
        dialogs.Remove(dialog);
        // One that closes beneath the top dialog must not change what is on top.
        if (current != dialog && current != null) return;
        current = dialogs.LastOrDefault();
        // Only a dialog put away by Hide needs showing again; one that was merely covered is still
        // active.
        if (current != null && !current.gameObject.activeSelf) ShowDialog(current, DialogShow.SHOW_INACTIVE);
    }

    public void CloseCurrentDialog()
    {
        if (current != null) current.Close();
    }

    public void CloseDialog(DialogType type)
    {
        if (current != null && current.dialogType == type) current.Close();
    }

    public bool IsDialogShowing() => current != null;
    public bool IsDialogShowing(DialogType type) => dialogs.Exists(dialog => dialog != null && dialog.dialogType == type && dialog.gameObject.activeSelf);
}
