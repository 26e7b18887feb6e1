/*
 * Binds the shared generic EntryText to AttackHoleEnter, adding no members itself.
 */
namespace AttackHole;

public class EntryText : RiveraDazo.Kits.EntryText<AttackHoleEnter>;
