/*
 * An empty component that adds no state or behaviour to its object.
 */
namespace RuduvOdururoEnter;

public class Point : Component;
