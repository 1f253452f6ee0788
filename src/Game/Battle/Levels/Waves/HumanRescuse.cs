/*
 * Builds a castaway who drifts once across the field and rewards the player for staying with him.
 * Contact with the player's ship switches the counting on and off. OnFrame adds up the seconds of
 * contact, stretches the bar, and at five seconds drops the bonus and hides the object. The time
 * is never set back, so the rescue may be done in several visits, as long as he has not reached
 * the far side, where he is destroyed.
 */
namespace Torvane;

/// <summary>Somebody drifts across the field and has to be rescued: the ship stays with him for five seconds in all. He has something for it.</summary>
public sealed class HumanRescuse : Component
{
    const float Needed = 5, Side = 4.4f, Crossing = 17;

    static readonly Look light = new() { Additive = 1 };

    public SceneObject fxRescuse, barRescuse;
    public Transform fillBar;
    /// <summary>
    /// The first follows the present contact. The second is set once and keeps the reward from
    /// being given again.
    /// </summary>
    public bool isCollis, isSave;
    public float timeCount;

    [Template("Hazards/Castaway")]
    static SceneObject Hazard() => new("Castaway") { new HelpSender { help = Content.Load("Battle/Castaway") } };

    [Template("Battle/Castaway")]
    static SceneObject Build()
    {
        var ink = Color.Hex("#FFC27A");
        // The light sits half its width to the right of its parent, so stretching the parent lets
        // the bar grow from its left end. At 2.5 seconds the scale is 0.5, and it reaches from
        // -0.55 to 0.
        var fill = new SceneObject("Fill", at: new(-0.55f, 0)) { new SceneObject("Light", at: new(0.55f, 0)) { Box(1.1f, ink, 11) } };
        var bar = new SceneObject("Bar", at: new(0, -0.95f), active: false) { Box(1.16f, Color.Hex("#0A1A30").Fade(0.8f), 10), fill };
        var near = new SceneObject("Near", active: false) { Rings(2.4f, 0.8f, new() { { 0, 1 }, { 1, 0.4f } }) };
        // Who sees him from afar sees what he has to give.
        var call = new SceneObject("Call")
        {
            Rings(0.8f, 1.2f, new() { { 0, 0.3f }, { 1, 1 } }),
            new SceneObject("Gift", at: new(0, 1.05f)) { new SpriteRenderer("pickups/super") { Size = new(0.55f, 0.55f), Order = 10 } },
        };
        // A gesture ends in the pose in which Idle begins, so nothing jumps between them: 346
        // degrees is -14 after one full turn.
        var moves = new Animator
        {
            new Clip("Idle", 4, loop: true).Turn("Pod", (0, -14), (2, 14), (4, -14)).Move("Pod", (0, 0, -0.1f), (1, 0, 0.1f), (3, 0, -0.1f), (4, 0, -0.1f)),
            // Somebody in there wants to be seen.
            new Clip("Gesture0", 1.2f).Turn("Pod", (0, -14), (0.2f, 24), (0.4f, -24), (0.6f, 24), (0.8f, -24), (1.2f, -14)).Next("Idle"),
            new Clip("Gesture1", 1.4f).Turn("Pod", (0, -14), (1.4f, 346)).With(Ease.InOutSine).Next("Idle"),
            new Clip("Gesture2", 1).Scale("Pod", (0, 1), (0.15f, 1.2f), (0.35f, 1), (0.5f, 1.2f), (1, 1)).Next("Idle"),
        };
        return new("Castaway", Layers.Pickup)
        {
            new HumanRescuse { fxRescuse = near, barRescuse = bar, fillBar = fill.Transform }, new CircleCollider(0.8f), new Body { Kinematic = true },
            new SceneObject("Pod") { new SpriteRenderer("ships/castaway") { Order = 5 } },
            moves, new IdleGestures { anim = moves },
            near, bar, call,
        };

        Particles Rings(float rate, float seconds, Curve sizes) => new("engine/ring")
        {
            Rate = rate, From = Emitter.Circle(), Speed = 0, Lifetime = seconds, Size = 2.4f, Sizes = sizes,
            InWorld = false, Look = light, Order = 3, Colors = new Gradient(ink, Color.White).Fade((0, 0), (0.3f, 0.9f), (1, 0)),
        };
    }

    static SpriteRenderer Box(float width, Color color, int order) => new(width, 0.1f, color) { Order = order };

    protected override void OnBegin()
    {
        // Gives -1 or 1, the side he comes from; he leaves by the other.
        var side = Rand.Range(0, 2) * 2 - 1;
        Transform.Position = new(side * Side, Rand.Range(-2.5f, 0));
        // The 8.8 units take 17 seconds, which is all the time there is to gather the five.
        Transform.MoveXTo(-side * Side, Crossing).With(Ease.Linear).Then(() => Host.Destroy());
    }

    protected override void OnContactEnter(Collider other) => Touch(other, true);

    protected override void OnContactExit(Collider other) => Touch(other, false);

    protected override void OnFrame()
    {
        if (!isCollis || isSave)
            return;
        timeCount += Time.Delta;
        // Held at 1, since the last frame may carry the time past what is needed.
        fillBar.LocalScale = new(Math.Min(1, timeCount / Needed), 1);
        if (timeCount < Needed)
            return;
        isSave = true;
        SoundManager.instance.PlaySoundFx("Reward");
        // The bonus appears where he is at this moment.
        PoolUtils.Spawn<BonusController>("Bonus", Transform.Position).SuperPower();
        Host.SetActive(false);
    }

    /// <summary>The bar stays, and shows how far it is.</summary>
    void Touch(Collider other, bool touches)
    {
        if (other.Host.Tag != "Player")
            return;
        // Leaving hides the rings and stops the count but keeps the time; the bar, once shown, is
        // not hidden here.
        isCollis = touches;
        fxRescuse.SetActive(touches);
        if (touches)
            barRescuse.SetActive(true);
    }
}
