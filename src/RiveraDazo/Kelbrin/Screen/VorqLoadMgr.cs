/*
 * Closes the generic VorqLoadMgr over Copy and adds no members.
 */
using RiveraDazo.Kits.Vorrik;

namespace RiveraDazo.Kelbrin;

public class VorqLoadMgr : VorqLoadMgr<Copy>;
