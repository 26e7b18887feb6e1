/*
 * SyncSpriteRender assigns these by place in the chain; a lone cell is Head.
 */
namespace RiveraDazo.UlvikVadoDira;

public enum EWormPart { Head, Tail, Body }
