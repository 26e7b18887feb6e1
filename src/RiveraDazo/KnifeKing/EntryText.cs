/*
 * Ties the shared entry text of the kits to KnifeKingEnter.
 */
namespace KnifeKing;

public class EntryText : RiveraDazo.Kits.EntryText<KnifeKingEnter>;
