namespace vuskPimzoZadiEnter;

/// <summary>Templates list their dialogs in this order. The one without a name of its own says one thing and has one button.</summary>
public enum DialogType { QuitGame, Pause, Settings, YesNo, Message, Shop, InviteFriends, PromoteQuit, Complete, Rate }
