/*
 * Gives components an empty virtual method for every moment at which the engine may call them, and
 * an enum member of the same name for each. A class takes part by overriding; callers ask
 * ClassInfo.Has with the enum member first, as GameObject.Send does, and pass over components
 * without that callback. Send receives the enum member and the lambda that makes the call
 * separately, and nothing checks that they belong together. A new callback therefore needs a
 * member, a method and a call that agree.
 */
namespace Engine;

/// <summary>Every moment at which the engine calls a component, named after the method.</summary>
public enum Callback
{
    /// <summary>
    /// Numbers follow position, so Awake is 0 and OnTriggerEnter is 11; a member put in between
    /// shifts all later ones.
    /// </summary>
    Awake, OnEnable, Start, FixedUpdate, Update, LateUpdate, OnDisable, OnDestroy,
    OnApplicationFocus, OnApplicationPause, OnApplicationQuit,
    OnTriggerEnter, OnTriggerStay, OnTriggerExit, OnTriggerEnter2D, OnTriggerStay2D, OnTriggerExit2D,
    OnCollisionEnter, OnCollisionStay, OnCollisionExit, OnCollisionEnter2D, OnCollisionStay2D, OnCollisionExit2D,
    OnJointBreak, OnJointBreak2D, OnCharacterTouch,
    OnMouseDown, OnMouseDrag, OnMouseUp, OnMouseUpAsButton, OnMouseEnter, OnMouseOver, OnMouseExit,
    OnPointerEnter, OnPointerExit, OnPointerDown, OnPointerUp, OnPointerClick,
    OnInitializePotentialDrag, OnBeginDrag, OnDrag, OnEndDrag, OnDrop, OnScroll,
    OnSelect, OnDeselect, OnUpdateSelected, OnSubmit,
    OnPreCull, OnPreRender, OnPostRender, OnWillRenderObject, OnRenderObject, OnRenderImage,
    OnBecameVisible, OnBecameInvisible, OnParticleCollision, OnParticleTrigger,
    OnAnimatorMove, OnAnimatorIK,
    OnTransformParentChanged, OnTransformChildrenChanged, OnRectangleChanged, OnCanvasChanged, OnCanvasGroupChanged,
}

public abstract partial class Component
{
    // Life. Order and promises: docs/engine.md, "One frame" and "Life cycle".
    public virtual void Awake() { }
    /// <summary>
    /// Engine parts keep their lists through LiveChanged instead, so an override that leaves out
    /// the base call does not drop the component from them.
    /// </summary>
    public virtual void OnEnable() { }
    public virtual void Start() { }
    /// <summary>
    /// Comes as often as physics steps fit into scaled time. With steps of 0.02 s, a first frame of
    /// 0.05 s has two, and the remaining 0.01 s counts towards the next frame. A short frame may
    /// have none.
    /// </summary>
    public virtual void FixedUpdate() { }
    /// <summary>
    /// Clock.deltaTime is scaled and capped here: with the default limit a frame of 0.5 s counts as
    /// about 0.333 s at scale 1.
    /// </summary>
    public virtual void Update() { }
    public virtual void LateUpdate() { }
    public virtual void OnDisable() { }
    /// <summary>
    /// The place where a component frees what it holds; Release is meant for assets.
    /// </summary>
    public virtual void OnDestroy() { }

    public virtual void OnApplicationFocus(bool focused) { }
    /// <summary>
    /// While Application.isPaused holds, frames add nothing to scaled time, but unscaled and real
    /// time go on.
    /// </summary>
    public virtual void OnApplicationPause(bool paused) { }
    public virtual void OnApplicationQuit() { }

    // Contacts, once a physics step; disabled components are called too.
    public virtual void OnTriggerEnter(Collider other) { }
    public virtual void OnTriggerStay(Collider other) { }
    public virtual void OnTriggerExit(Collider other) { }
    public virtual void OnTriggerEnter2D(Collider2D other) { }
    public virtual void OnTriggerStay2D(Collider2D other) { }
    public virtual void OnTriggerExit2D(Collider2D other) { }
    /// <summary>
    /// Contacts follow the Solve phase of the same physics step, so transforms already have the
    /// solved poses and Clock.time reads the physics clock.
    /// </summary>
    public virtual void OnCollisionEnter(Collision collision) { }
    public virtual void OnCollisionStay(Collision collision) { }
    public virtual void OnCollisionExit(Collision collision) { }
    public virtual void OnCollisionEnter2D(Collision2D collision) { }
    public virtual void OnCollisionStay2D(Collision2D collision) { }
    public virtual void OnCollisionExit2D(Collision2D collision) { }
    public virtual void OnJointBreak(float force) { }
    public virtual void OnJointBreak2D(Joint2D joint) { }

    // Within the call that moves this object's CharacterController, once for each collider that it runs into.
    public virtual void OnCharacterTouch(RayHit hit) { }

    // The pointer on this object's collider.
    public virtual void OnMouseDown() { }
    /// <summary>
    /// OnMouse callbacks reach disabled components too; an override that should respect the switch
    /// has to look at enabled itself.
    /// </summary>
    public virtual void OnMouseDrag() { }
    public virtual void OnMouseUp() { }
    public virtual void OnMouseUpAsButton() { }
    public virtual void OnMouseEnter() { }
    public virtual void OnMouseOver() { }
    public virtual void OnMouseExit() { }

    // The interface's pointer events.
    public virtual void OnPointerEnter(PointerEvent e) { }
    public virtual void OnPointerExit(PointerEvent e) { }
    public virtual void OnPointerDown(PointerEvent e) { }
    public virtual void OnPointerUp(PointerEvent e) { }
    public virtual void OnPointerClick(PointerEvent e) { }
    public virtual void OnInitializePotentialDrag(PointerEvent e) { }
    public virtual void OnBeginDrag(PointerEvent e) { }
    public virtual void OnDrag(PointerEvent e) { }
    public virtual void OnEndDrag(PointerEvent e) { }
    public virtual void OnDrop(PointerEvent e) { }
    public virtual void OnScroll(PointerEvent e) { }
    public virtual void OnSelect(InterfaceEvent e) { }
    public virtual void OnDeselect(InterfaceEvent e) { }
    public virtual void OnUpdateSelected(InterfaceEvent e) { }
    public virtual void OnSubmit(InterfaceEvent e) { }

    // Drawing: the first three and the picture hook on the camera's own object.
    public virtual void OnPreCull() { }
    public virtual void OnPreRender() { }
    public virtual void OnPostRender() { }
    public virtual void OnWillRenderObject() { }
    /// <summary>
    /// Component.LiveChanged signs up a class that has this callback with Drawing, and passes on
    /// whether the component is live. An override of LiveChanged that skips the base loses that.
    /// </summary>
    public virtual void OnRenderObject() { }
    public virtual void OnRenderImage(RenderTarget source, RenderTarget destination) { }
    public virtual void OnBecameVisible() { }
    public virtual void OnBecameInvisible() { }
    public virtual void OnParticleCollision(GameObject other) { }
    public virtual void OnParticleTrigger() { }

    public virtual void OnAnimatorMove() { }
    public virtual void OnAnimatorIK(int layer) { }

    // Changes of the tree and of interface rectangles.
    public virtual void OnTransformParentChanged() { }
    /// <summary>
    /// Copier.Copy tells the parent last, when the new child has its pose and its life has been
    /// refreshed.
    /// </summary>
    public virtual void OnTransformChildrenChanged() { }
    public virtual void OnRectangleChanged() { }
    public virtual void OnCanvasChanged() { }
    public virtual void OnCanvasGroupChanged() { }
}
