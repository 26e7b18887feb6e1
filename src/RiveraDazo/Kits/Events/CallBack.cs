/*
 * Kinds of listeners, from no value to five, none with an answer; EventTable lets one event hold
 * only one of these types.
 */
namespace RiveraDazo.Kits;

// What may listen on an event bus.
public delegate void CallBack();
public delegate void CallBack<in A>(A a);
public delegate void CallBack<in A, in B>(A a, B b);
public delegate void CallBack<in A, in B, in C>(A a, B b, C c);
public delegate void CallBack<in A, in B, in C, in D>(A a, B b, C c, D d);
public delegate void CallBack<in A, in B, in C, in D, in E>(A a, B b, C c, D d, E e);
