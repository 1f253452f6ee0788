/*
 * Keeps a pair of wings sweeping over the lower field for a given time. SetInfo is the way in: it
 * clears wings that are still out, dresses and places the new ones, then starts the sweep and the
 * countdown in Leave. Leave ends by disabling the object, and OnDisabled then stops the sweep,
 * which would otherwise renew itself without end.
 */
namespace Torvane;

/// <summary>The wings that drone 7 lends the ship for a while: they sweep the lower field from side to side, and no shot gets through them.</summary>
public sealed class DroneWings : Component
{
    const int Lender = 6;
    const float Edge = 2.2f, Height = -1.5f, Crossing = 3;

    public SpriteRenderer sprLeft, sprRight;
    public Picture[] skins = [];                // by skin of the drone
    public BoxCollider box;
    public Animator anim;

    Routine life;

    /// <param name="time">Seconds. Wings that are there already burst, and come anew.</param>
    public void SetInfo(float time)
    {
        if (Host.Active)
        {
            GameManager.Instance.PlayOneShotExplosion("EffHitBull8", Transform.Position, false);
            // Disabling stops the old sweep through OnDisabled, so it has to come before the new
            // one starts.
            Host.SetActive(false);
        }
        // A skin index past the end takes the last picture: with five pictures, 5 becomes 4.
        sprLeft.Picture = sprRight.Picture = skins[Math.Min(ItemManager.indexSkinDrone[Lender], skins.Length - 1)];
        Transform.Position = new(Rand.Range(-Edge, Edge), Height);
        Host.SetActive(true);
        box.On = true;
        Sweep(Edge);
        // A countdown left from the last call would fold the new wings too early.
        Halt(life);
        life = Run(Leave(time));
    }

    protected override void OnDisabled() => Tweens.Stop(Transform);

    /// <summary>
    /// Each leg takes three seconds whatever its length, so the first one, from a random place, is
    /// slower than a full crossing of 4.4.
    /// </summary>
    void Sweep(float to) => Transform.MoveXTo(to, Crossing).With(Ease.InOutSine).Then(() => Sweep(-to));

    IEnumerator<Wait> Leave(float time)
    {
        yield return time;
        // The collider goes first: the 1.2 seconds of folding come on top of the given time and
        // block nothing.
        box.On = false;
        anim.Play("Close", 0);
        yield return anim.LengthOf("Close");
        Host.SetActive(false);
    }

    [Template("Battle/DroneWings")]
    static SceneObject Build()
    {
        var wings = new DroneWings
        {
            sprLeft = new() { FlipX = true, Order = 6 }, sprRight = new() { Order = 6 },
            skins = [.. Enumerable.Range(0, 5).Select(static skin => Atlas.Load("ships/drones/7-wing", skin == 0 ? null : "skin" + skin))],
            box = new(2.5f, 0.5f),
            anim = new()
            {
                new Clip("Open", 0.4f).Scale("Left", (0, 0.1f), (0.4f, 1)).With(Ease.OutBack).Scale("Right", (0, 0.1f), (0.4f, 1)).With(Ease.OutBack)
                    .Next("Beat"),
                new Clip("Beat", 1.2f, loop: true).Turn("Left", (0, 0), (0.6f, -7), (1.2f, 0)).Turn("Right", (0, 0), (0.6f, 7), (1.2f, 0)),
                new Clip("Close", 1.2f).Scale("Left", (0, 1), (1.2f, 0)).Scale("Right", (0, 1), (1.2f, 0)).Fade("Left", (0.5f, 1), (1.2f, 0))
                    .Fade("Right", (0.5f, 1), (1.2f, 0)),
            },
        };
        return new("DroneWings", Layers.Player, tag: "shield", active: false)
        {
            wings, wings.box, wings.anim,
            new SceneObject("Left") { wings.sprLeft }, new SceneObject("Right") { wings.sprRight },
            new SceneObject("Light")
            {
                new SpriteRenderer("engine/glow") { Size = new(3.4f, 1.5f), Color = Color.Hex("#2FC4FF").Fade(0.4f), Look = new() { Additive = 1 }, Order = 4 },
            },
        };
    }
}
