/*
 * Closes the generic EntryText over RunAndShootEnter and adds no members.
 */
namespace RunAndShootEnter;

public class PlayerText : RiveraDazo.Kits.EntryText<RunAndShootEnter>;
