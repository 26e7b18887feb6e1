/*
 * Checks the listener components that pass an object's contact messages on to registered
 * callbacks. The first test lets the physics of the host produce trigger contacts between a gate
 * and a ball, and the second calls the message methods by hand. In both, callbacks append to
 * heard, so the comparisons cover order and number as well as kind.
 */
using Engine.Testing;
using vusk.MiniGameBase;

namespace Client.Tests.Games;

public class ContactListenerTests : EngineTest
{
    readonly List<string> heard = new();

    [Fact]
    public void Callbacks_hear_what_touches_the_object_until_they_leave()
    {
        var gate = new GameObject("gate", typeof(BoxCollider));
        gate.GetComponent<Collider>().isTrigger = true;
        TriggerEnterListener enter = TriggerEnterListener.Get(gate);
        // Get adds the component only if it is missing; a second call must return the same one or
        // registrations would be split.
        Assert.Same(enter, TriggerEnterListener.Get(gate));
        void Enter(Collider other) => heard.Add("enter " + other.name);
        // Removing a callback that was never registered must do no harm.
        enter.UnRegister(Enter);
        enter.Register(Enter);
        // A second registration of the same callback counts, so one contact is heard twice.
        enter.Register(Enter);
        CollisionTriggerListener all = CollisionTriggerListener.Get(gate);
        all.RegisterTriggerEnter(other => heard.Add("first " + other.name));
        all.RegisterTriggerExit(other => heard.Add("exit " + other.name));
        // A listener without callbacks must also cope with the ball staying inside.
        TriggerStayListener.Get(gate);

        var ball = new GameObject("ball", typeof(SphereCollider), typeof(Body));
        // Both objects start at the origin and overlap; being kinematic, the ball is not pulled
        // away by gravity.
        ball.GetComponent<Body>().isKinematic = true;
        host.StepSeconds(0.1f);
        Assert.Equal(["enter ball", "enter ball", "first ball"], heard);

        // Takes away one of the two registrations, which is why exactly one "enter ball" follows.
        enter.UnRegister(Enter);
        all.RemoveAll();
        heard.Clear();
        ball.transform.position = Vector3.one * 9;
        // The ball needs a step outside the gate, or its return would not count as a new contact.
        // Leaving is not heard, because RemoveAll dropped the exit callback.
        host.StepSeconds(0.1f);
        ball.transform.position = Vector3.zero;
        host.StepSeconds(0.1f);
        Assert.Equal(["enter ball"], heard);
    }

    [Fact]
    public void Every_kind_of_contact_reaches_its_own_callbacks()
    {
        var thing = new GameObject("thing");
        CollisionTriggerListener all = CollisionTriggerListener.Get(thing);
        all.RegisterCollisionEnter(_ => heard.Add("enter"));
        all.RegisterCollisionStay(_ => heard.Add("stay"));
        all.RegisterCollisionExit(_ => heard.Add("exit"));
        all.RegisterCollisionEnter2D(_ => heard.Add("enter 2D"));
        all.RegisterCollisionStay2D(_ => heard.Add("stay 2D"));
        all.RegisterCollisionExit2D(_ => heard.Add("exit 2D"));
        all.RegisterTriggerStay(_ => heard.Add("trigger stay"));
        all.RegisterTriggerEnter2D(_ => heard.Add("trigger enter 2D"));
        all.RegisterTriggerStay2D(_ => heard.Add("trigger stay 2D"));
        all.RegisterTriggerExit2D(_ => heard.Add("trigger exit 2D"));
        // Null will do as the contact, since the listener hands it on unread and the callbacks
        // ignore it.
        all.OnCollisionEnter(null);
        all.OnCollisionStay(null);
        all.OnCollisionExit(null);
        all.OnCollisionEnter2D(null);
        all.OnCollisionStay2D(null);
        all.OnCollisionExit2D(null);
        all.OnTriggerStay(null);
        all.OnTriggerEnter2D(null);
        all.OnTriggerStay2D(null);
        all.OnTriggerExit2D(null);
        Assert.Equal(["enter", "stay", "exit", "enter 2D", "stay 2D", "exit 2D", "trigger stay", "trigger enter 2D", "trigger stay 2D", "trigger exit 2D"], heard);
    }
}
