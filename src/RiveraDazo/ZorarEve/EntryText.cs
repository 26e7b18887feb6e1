/*
 * Closes the kit's generic EntryText over ZorarEveEnter and adds nothing.
 */
namespace ZorarEve;

public class EntryText : RiveraDazo.Kits.EntryText<ZorarEveEnter>;
