/*
 * Binds the kit's generic EntryText to the game's entry class and adds nothing.
 */
namespace RuduvOdururoEnter;

public class EntryText : RiveraDazo.Kits.EntryText<RuduvOdururoEnter>;
