namespace vuskPimzoZadiEnter;

/// <summary>What happens to the dialog that is open when another one comes.</summary>
public enum DialogShow { DONT_SHOW_IF_OTHERS_SHOWING, REPLACE_ALL, REPLACE_CURRENT, INACTIVE_CURRENT, OVER_CURRENT, SHOW_INACTIVE }
