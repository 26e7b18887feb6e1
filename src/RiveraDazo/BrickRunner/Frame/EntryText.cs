/*
 * Closes the kit's generic EntryText over BrickRunnerEnter; all it does is inherited.
 */
namespace BrickRunnerEnter;

public class EntryText : RiveraDazo.Kits.EntryText<BrickRunnerEnter>;
