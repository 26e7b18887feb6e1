/*
 * Binds the shared generic EntryText to SwordCutRunEnter, adding no members.
 */
namespace SwordCutRun;

public class EntryText : RiveraDazo.Kits.EntryText<SwordCutRunEnter>;
