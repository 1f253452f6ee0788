/*
 * Lays a row of hidden triggers around the ship and, when the ship touches one, pulls it towards
 * the boss with a tentacle for a short time. Make builds everything once, and Lay then only moves
 * the tips and switches them on. All tips share one tentacle and report to the same Catch. Timers
 * end both the waiting and the holding, and OnDisabled does the same at once if the boss trick
 * stops early.
 */
namespace Torvane;

/// <summary>Feelers that lie in wait in the field. Whoever touches one is reeled in for a while, and has to pull against it.</summary>
sealed class Snares : BossTrick
{
    const float Waiting = 3.4f, Holding = 1.5f, Apart = 2.1f;

    public WKTentacle tentacle;
    public SceneObject[] tips = [];

    /// <param name="heart">To where it reels the ship.</param>
    public static SceneObject Make(WKBaseModule heart, int most)
    {
        var rope = new WKChain { lr = new("engine/trail", 0.3f) { Color = Color.Hex("#D03A98"), Order = 14 }, linkCount = 14, linkLength = 0.4f };
        var chain = new SceneObject("Chain", active: false) { rope, rope.lr };
        var tentacle = new WKTentacle { root = heart, host = heart.Transform, chain = rope, oriTentacle = new("Rest"), pullSpeed = 3.6f };
        var snares = new Snares { tentacle = tentacle, tips = new SceneObject[most] };
        var made = new SceneObject("Snares") { snares, new SceneObject("Tentacle") { tentacle, tentacle.oriTentacle, chain } };
        // The tips start inactive and are used again by each Lay; most sets how many there are.
        for (var i = 0; i < most; i++)
            made.Add(snares.tips[i] = new("Tip", Layers.EnemyBullet, tag: Warnings.Tag, active: false)
            {
                new CircleCollider(0.5f),
                new WKTriggerBox { triggerTag = "Player", onTriggered = snares.Catch },
                new SpriteRenderer("effects/warning") { Size = new(1.5f), Order = -10 },
                new SceneObject("Feeler", at: new(0, 0.6f), scale: 0.62f) { new SpriteRenderer("bosses/orchid-feeler") { Order = 4 } },
                new Animator
                {
                    new Clip("Wait", 1.2f, loop: true).Turn("Feeler", (0, -10), (0.6f, 10), (1.2f, -10))
                        .Scale("Feeler", (0, 0.6f), (0.6f, 0.66f), (1.2f, 0.6f)),
                },
            });
        return made;
    }

    /// <summary>Side by side, one of them where the ship is.</summary>
    public void Lay()
    {
        if (PlayerController.Instance is not { } ship)
            return;
        var at = ship.Transform.Position;
        // Even ones go right and odd ones left, and i / 2 is a whole number: offsets are 1.05,
        // -1.05, 3.15, -3.15.
        for (var i = 0; i < tips.Length; i++)
        {
            // They come up beside the ship, never under it.
            var x = at.X + (i % 2 == 0 ? 1 : -1) * Apart * (0.5f + i / 2);
            // Outside the field it changes to the other side of the ship, 3.15 away: with the ship
            // at 2.5, the first would be at 3.55 and goes to -0.65.
            if (MathF.Abs(x) > 3.2f)
                x = at.X - MathF.Sign(x) * Apart * 1.5f;
            // The third lies higher than the rest. The clamp keeps them in the lower field: a ship
            // at 0 gives 0.3, which becomes -1.
            tips[i].Transform.Position = new(x, Math.Clamp(at.Y + (i == 2 ? 1.8f : 0.3f), -5.2f, -1));
            tips[i].SetActive(true);
        }
        SoundManager.instance.PlaySoundFx("Warp In", 0.6f);
        After(Waiting, Withdraw);
    }

    protected override void OnDisabled()
    {
        // This also drops the timer that would have let the ship go, so the grab has to be ended
        // here by hand.
        CancelAll();
        Withdraw();
        tentacle.CancelGrab();
    }

    void Withdraw()
    {
        foreach (var tip in tips)
            tip.SetActive(false);
    }

    void Catch()
    {
        // The tips go first, so that no other one can catch the ship while it is being reeled in.
        Withdraw();
        tentacle.Host.SetActive(true);
        tentacle.Grab();
        SoundManager.instance.PlaySoundFx("Lock On", 0.8f);
        After(Holding, tentacle.CancelGrab);
    }
}
