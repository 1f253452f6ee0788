/*
 * Builds the masked boss in three phases, hands, mask halves and skull, and a twin version made by
 * altering a finished copy. Build assembles the parts under Body and gives the controller one
 * module group for each phase. Hand, Mask and Skull each pair a picture, a collider and a bar with
 * guns that the clips fire by name. The entry clips open the parts of the later phases to damage,
 * so a part's starting state and its entry clip have to agree.
 */
namespace Torvane;

/// <summary>
/// The boss of level 12: a mask without a face, served by two hands. The hands conduct the fire; without them the mask weeps and its crown
/// spins; and what burns behind it has waited for that.
/// </summary>
static class MaskedRegent
{
    /// <summary>
    /// Crown puts the pivot of the blades here, so the clips that turn Crown spin the blades around
    /// this point.
    /// </summary>
    public static readonly Vector2 CrownPlace = new(0, 0.55f);

    /// <summary>
    /// Clips repeats handPlace as the literals 2.25 and -0.35 at the start and end of its hand
    /// moves. If only this field changes, the hands jump when a clip begins.
    /// </summary>
    static readonly Vector2 handPlace = new(2.25f, -0.35f), palm = new(0, -0.28f), eye = new(0.4f, 0.45f);

    [Template("Bosses/MaskedRegent")]
    static SceneObject Build()
    {
        var hub = new WKAnimEvent();
        // These bars need no place of their own, because Hand makes each one follow its hand.
        SceneObject barL = BossKit.Bar("BarL", default), barR = BossKit.Bar("BarR", default);
        SceneObject maskBarL = BossKit.Bar("MaskBarL", new(-0.55f, -1.35f), 0.8f), maskBarR = BossKit.Bar("MaskBarR", new(0.55f, -1.35f), 0.8f), skullBar = BossKit.Bar("SkullBar", new(0, -1.05f), 1.2f);
        SceneObject handL = Hand("L", true, barL, hub), handR = Hand("R", false, barR, hub);
        SceneObject maskL = Mask("L", true, maskBarL, hub), maskR = Mask("R", false, maskBarR, hub);
        var skull = Skull(skullBar);
        // The robe sways on its own animator, apart from the boss clips; the 3.2 s loop starts and
        // ends at -3, so it has no visible seam.
        var robe = new SceneObject("Robe", at: new(0, -0.1f))
        {
            BossKit.Picture("RobeL", "regent-robe", default, 0, isLeft: true), BossKit.Picture("RobeR", "regent-robe", default, 0),
            new Animator { new Clip("Sway", 3.2f, loop: true).Raise("Robe", (0, -3), (1.6f, 5), (3.2f, -3)) },
        };
        var crown = Crown();
        // Guns that belong to no single part hang on Body itself. Swirl and Counterswirl share the
        // point of the Clap glow, where the hands meet. Spin sends 64 bullets over 4 arms, 16 to
        // an arm; at 0.16 s a step that lasts about 2.5 s, close to the crown's fast turn from 1.2
        // to 3.8 s.
        var body = new SceneObject("Body")
        {
            Clips(), hub, robe, crown, skull, maskL, maskR, handL, handR, barL, barR, maskBarL, maskBarR, skullBar,
            BossKit.Glow("Clap", new(0, -1.5f), 2.4f, 20),
            BossKit.Gun("Swirl", BossAttacks.Swirl("Body"), new(0, -1.5f)),
            BossKit.Gun("Counterswirl", new QorCircleShot { _BulletPrefab = EnemyBulls.Star, _BulletNum = 14, useRandomAngle = true, _AccelerationTurn = -14, _BulletSpeed = 1.9f }, new(0, -1.5f)),
            BossKit.Gun("Spin", new QorSpiralMultiShot { _BulletPrefab = EnemyBulls.Blade, _SpiralWayNum = 4, _BulletNum = 64, _StartAngle = 45, _ShiftAngle = 9, _BetweenDelay = 0.16f, _BulletSpeed = 2.3f, shotAudioClip = "Enemy Shot 2" }, new(0, 0.5f)),
        };

        var way = BossKit.Way(new(0, 3), new(-0.35f, 3.25f), new(0.35f, 3.25f), new(0, 2.7f));
        var mover = BossKit.Mover(way, pace: 1.8f);
        WKBaseModule left = handL.Get<WKBaseModule>(), right = handR.Get<WKBaseModule>();
        WKBaseModule faceL = maskL.Get<WKBaseModule>(), faceR = maskR.Get<WKBaseModule>(), face = skull.Get<WKBaseModule>();
        var boss = BossKit.Boss("MaskedRegent", body, mover, new(2.2f, 2.4f));
        // Three phases, and for each one Clips has a main shot and two specials.
        boss.phaseShots = [3, 3, 3];
        boss.childModules = [left, right, faceL, faceR, face];
        // The group number equals the phaseMainShot set in Hand, Mask and Skull: 0, 1 and 2.
        boss.phase0Objs = [left, right];
        boss.phase1Objs = [faceL, faceR];
        boss.phase2Objs = [face];
        boss.phaseAngry = [false, false, true, false, false, false];
        // The skull's Look is found by name because Halo comes before it among the children. With
        // two robe halves and five blades this makes eight pieces.
        boss.deadExpPieces = [skull.Transform.Find("Look").Host, robe.Transform[0].Host, robe.Transform[1].Host, .. crown.Transform.GetChildren().Select(static blade => blade.Host)];
        return BossKit.Whole(boss, body, way);
    }

    /// <summary>One of the pair that ends level 16, and the one that rises when the other has fallen: that is as large as both.</summary>
    [Template("Bosses/TwinRegent")]
    static SceneObject Twin()
    {
        // The clips and offsets stay as they are for the twin; scaling the boss shrinks them all
        // together. The grief scale is 1 / 0.56, about 1.79, and 0.56 times that is 1, the full
        // size of the single boss.
        const float Size = 0.56f;
        // Build makes new objects on each call, so the changes below touch this twin and not the
        // plain boss.
        var whole = Build();
        var boss = whole.InChildren<WKBossController>(inactive: true);
        // The event hub is a component of Body, so its host leads back to the body that Build kept
        // local.
        var body = boss.animEvent.Host;
        boss.Transform.LocalScale = new(Size);
        (boss.grief_scale, boss.grief_hpMult) = (1 / Size, 1.3f);
        boss.grief_animSpdIncr = boss.grief_bulletSpdIncr = 0.2f;
        var bar = BossKit.Bar("Bar", new(0, -1.5f), 1.6f);
        boss.healthBar = bar.Get<WKProgressBar>();
        // MoreHands starts inactive, which also keeps its bar and guns off. SharedCrown below
        // receives the reference to it.
        var hands = new SceneObject("MoreHands", active: false) { LowerHand(1), LowerHand(-1), bar };
        // This has to come before the colour loop, which visits the direct children of Body: that
        // way MoreHands gets its ColorChange too.
        body.Add(hands);
        // The skull keeps its colour: turned it would be green, as what heals.
        foreach (var part in body.Transform.GetChildren())
            if (part.Host.Name != "Skull")
                part.Host.Add(new ColorChange { hue = 75 });
        // Collected after the loop so that the new components are in it, and with inactive objects
        // included, or the one on MoreHands would be missed.
        boss.colorChange = [.. body.AllInChildren<ColorChange>(inactive: true)];
        // The group holds the same list as the boss. Its single preset, hue 300, is at index 0,
        // the value set as grief_colorIndex; until a preset is applied the parts have hue 75.
        boss.colorChangeGroup = new() { presets = [new() { hue = 300 }], colorChanges = boss.colorChange };
        boss.grief_colorIndex = 0;
        boss.Host.Add(boss.colorChangeGroup);
        boss.Host.Add(new SharedCrown { boss = boss, crown = body.Transform.Find("Crown").Host, hands = hands });
        return whole;

        static SceneObject LowerHand(int side)
        {
            // A lower hand is a picture with a held gun and no module, collider or bar. Side 1
            // puts it at X 1.5, side -1 at -1.5 with the mirrored picture.
            var hand = BossKit.Picture("Look", "regent-hand", new(1.5f * side, -1.3f), 14, isLeft: side < 0);
            hand.Add(MiniBossKit.Held("Gun", MiniBossKit.Repeating(BossAttacks.Aim("").Shot(), 4, side > 0 ? 3 : 5), 0, -0.3f));
            return hand;
        }
    }

    /// <summary>It is open while it fires, and a fist when it strikes.</summary>
    static SceneObject Hand(string side, bool isLeft, SceneObject bar, WKAnimEvent hub)
    {
        var sign = isLeft ? -1 : 1;
        var look = BossKit.Picture("Look", "regent-hand", default, 15, isLeft);
        look.Add(BossKit.Glow("Palm", palm, 1.4f, 17));
        var box = new BoxCollider(1, 1.2f, new(0, -0.35f));
        // The third argument adds up to 1 over all five modules: 0.13 twice, 0.15 twice and 0.44
        // for the skull. Changing one means balancing the others.
        var part = BossKit.Part(look, box, 0.13f, bar);
        part.phaseMainShot = 0;
        // The guns sit at the same offset as the Palm glow, so shots leave from where the charge
        // gathers.
        part.weapon = new SceneObject("Guns", at: palm)
        {
            BossKit.Gun("Wave" + side, BossAttacks.Tide("Hand")),
            BossKit.Gun("String" + side, BossAttacks.Curtain("Hand")),
        };
        // The path is read from Body, so it must match the name given to the hand below; the sign
        // throws each hand to its own side.
        part.invokeOnDes = BossKit.TearOff(hub, $"Hand{side}/Look", 0.7f * sign, 0.2f);
        var hand = new SceneObject("Hand" + side, Layers.Enemy, at: handPlace with { X = handPlace.X * sign }, tag: "Ebull") { part, box, look, part.weapon };
        // The bar is a child of Body and not of the hand, so without this it would stay behind
        // when a clip moves the hand.
        BossKit.Follow(bar, hand, 0.62f);
        return hand;
    }

    static SceneObject Mask(string side, bool isLeft, SceneObject bar, WKAnimEvent hub)
    {
        var sign = isLeft ? -1 : 1;
        var place = eye with { X = eye.X * sign };
        var look = BossKit.Picture("Look", "regent-mask", new(0, 0.2f), 10, isLeft);
        // The glow is a child of Look, which itself sits 0.2 up, so that is taken off again: 0.45
        // becomes 0.25 inside Look. The guns hang on the mask directly and use place unchanged.
        look.Add(BossKit.Glow("Eye", place - new Vector2(0, 0.2f), 1, 12));
        // The box is 0.8 wide with its centre 0.4 to the side, so the right one covers 0 to 0.8
        // and the left one -0.8 to 0: they meet in the middle without overlap.
        var box = new BoxCollider(0.8f, 2, new(0.4f * sign, 0.2f));
        var part = BossKit.Part(look, box, 0.15f, bar);
        // The mask is in view during the hand phase but takes no damage; the entry clip of phase 1
        // lifts this at 1.2 s.
        part.enableDamage = false;
        part.phaseMainShot = 1;
        part.weapon = new SceneObject("Guns", at: place)
        {
            BossKit.Gun("Tears" + side, BossAttacks.Seekers("Mask")),
        };
        part.invokeOnDes = BossKit.TearOff(hub, $"Mask{side}/Look", 0.8f * sign, 0.5f);
        bar.SetActive(false);
        // Both halves keep their root at the centre of Body, which is why the clips spread them
        // from 0 and bring them back to 0.
        return new("Mask" + side, Layers.Enemy, tag: "Ebull") { part, box, look, part.weapon };
    }

    static SceneObject Skull(SceneObject bar)
    {
        var look = BossKit.Picture("Look", "regent-skull", new(0, 0.2f), 7);
        // The collider is off while the mask covers the skull, and the entry clip of phase 2 shows
        // it. Special(1, 2) already fires Ray from here before that, so the skull can shoot while
        // it cannot be hit.
        var box = new CircleCollider(0.7f, new(0, 0.25f)) { On = false };
        var part = BossKit.Part(look, box, 0.44f, bar);
        part.phaseMainShot = 2;
        bar.SetActive(false);
        // Ray needs 11 gaps of 0.07 s, about 0.8 s. Its second volley starts at 2.5 s and so ends
        // before the mask begins to close at 3.4 s.
        return new("Skull", Layers.Enemy, tag: "Ebull")
        {
            part, box, BossKit.Glow("Halo", new(0, 0.2f), 4, 6), look,
            new SceneObject("Guns", at: new(0, 0.1f))
            {
                BossKit.Gun("Ray", new QorLinearLockOnShot { _BulletPrefab = EnemyBulls.Needle, _BulletNum = 12, _BetweenDelay = 0.07f, _BulletSpeed = 6, shotAudioClip = "Enemy Shot 1" }),
                BossKit.Gun("Gaze", new QorNwayLockOnShot { _BulletPrefab = EnemyBulls.Needle, _BulletNum = 3, _WayNum = 3, _BetweenAngle = 16, _BulletSpeed = 4, shotAudioClip = "Enemy Shot 1" }),
                BossKit.Gun("Petals", new QorSpiralMultiNwayShot { _BulletPrefab = EnemyBulls.Orb, _SpiralWayNum = 4, _WayNum = 2, _BulletNum = 88, _StartAngle = 45, _ShiftAngle = 3, _BetweenAngle = 14, _NextLineDelay = 0.26f, _BulletSpeed = 2.5f, shotAudioClip = "Enemy Shot 2" }),
                BossKit.Gun("Scream", new QorHoleCircleLockOnShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 34, _HoleSize = 34, _BulletSpeed = 3, shotAudioClip = "Enemy Shot 3" }),
                BossKit.Gun("Verdict", BossAttacks.Verdict("Skull")),
            },
        };
    }

    static SceneObject Crown()
    {
        var crown = new SceneObject("Crown", at: CrownPlace);
        // i runs from -2 to 2, which gives Blade1 to Blade5 at -52, -26, 0, 26 and 52 degrees.
        for (var i = -2; i <= 2; i++)
        {
            var blade = BossKit.Picture("Blade" + (i + 3), "regent-blade", WKUtils.PointOnArc(0.75f, i * 26), 3);
            // The turn is the negative of the arc angle: Blade5, at 52 on the arc, is rotated by
            // -52.
            blade.Transform.LocalRotation = -i * 26;
            crown.Add(blade);
        }
        return crown;
    }

    /// <summary>
    /// Charges end when their shot fires, as with WaveR at 1.1 s. Turns of the crown end on whole
    /// circles, 360 or 1440, so it comes to rest upright and the next clip can start from 0.
    /// </summary>
    static Animator Clips() => new()
    {
        BossClips.Entry(0, 2.8f).Spread("Hand", (0, 0.5f, -0.9f), (1.4f, 0.5f, -0.9f), (2, 2.5f, 0.2f), (2.8f, 2.25f, -0.35f)).Charge("Clap", 0.6f, 1.5f).Say(1.5f, "Laugh").Shake(1.6f, 0.3f),

        // One hand after the other is held out.
        BossClips.MainShot(0, 4.4f)
            .Move("HandR", (0, 2.25f, -0.35f), (0.9f, 2.1f, -0.8f), (2, 2.1f, -0.8f), (2.6f, 2.25f, -0.35f)).Charge("HandR/Look/Palm", 0.3f, 1.1f).Fire(1.1f, "WaveR")
            .Move("HandL", (0, -2.25f, -0.35f), (2.1f, -2.25f, -0.35f), (3, -2.1f, -0.8f), (3.9f, -2.1f, -0.8f), (4.4f, -2.25f, -0.35f)).Charge("HandL/Look/Palm", 2.4f, 3.2f).Fire(3.2f, "WaveL"),

        // They reach far out, and clap.
        BossClips.Special(0, 1, 4.4f).Stay()
            .Spread("Hand", (0, 2.25f, -0.35f), (0.9f, 2.6f, 0.5f), (1.2f, 2.65f, 0.5f), (1.4f, 0.42f, -1.1f), (2.3f, 0.42f, -1.1f), (3.4f, 2.25f, -0.35f))
            .Charge("Clap", 0.4f, 1.4f).Charge("HandR/Look/Palm", 0.2f, 1.3f).Charge("HandL/Look/Palm", 0.2f, 1.3f).Say(0.2f, "Charge").Fire(1.4f, "Swirl").Fire(2, "Counterswirl").Shake(1.4f, 0.25f),
        BossClips.BreakOff(0, 1),

        // They draw strings across the field, from the edges to the middle.
        BossClips.Special(0, 2, 5).Stay()
            .Spread("Hand", (0, 2.25f, -0.35f), (0.9f, 2.9f, 0.6f), (1.2f, 2.9f, 0.6f), (3.3f, 0.95f, 0.1f), (3.7f, 0.95f, 0), (4.7f, 2.25f, -0.35f))
            .Charge("HandR/Look/Palm", 0.2f, 1.2f).Charge("HandL/Look/Palm", 0.2f, 1.2f).Say(0.2f, "Charge").Fire(1.2f, "StringL").Fire(1.2f, "StringR"),
        BossClips.BreakOff(0, 2),

        BossClips.Entry(1, 2.4f).Raise("Mask", (0, 0), (0.2f, 5), (0.4f, -3), (0.6f, 4), (0.8f, 0)).Move("", (0, 0, 0), (0.3f, 0, 0.15f), (1.2f, 0, 0.2f), (1.4f, 0, -0.1f), (2, 0, 0))
            .Charge("MaskL/Look/Eye", 0.5f, 1.4f).Charge("MaskR/Look/Eye", 0.5f, 1.4f).Say(0.5f, "Roar").Shake(1.4f, 0.3f)
            .At(1.2f, (WKAnimEvent hub) =>
            {
                // The boss is opened to damage first, then both halves by object name. The entry
                // of phase 2 only has to show the skull's box.
                hub.owner.SetCanTakeDamage(true);
                hub.OnShowModuleHitBox("MaskL");
                hub.OnShowModuleHitBox("MaskR");
            }),

        // It weeps what follows the ship.
        BossClips.MainShot(1, 4.6f).Raise("Mask", (0, 0), (1.1f, 2), (2.3f, 0), (3.4f, 2), (4.6f, 0))
            .Charge("MaskR/Look/Eye", 0.4f, 1.2f).Fire(1.2f, "TearsR").Charge("MaskL/Look/Eye", 2.6f, 3.4f).Fire(3.4f, "TearsL"),

        // The crown begins to spin.
        BossClips.Special(1, 1, 5).Stay().Turn("Crown", (0, 0), (1.2f, 120), (3.8f, 1200), (4.8f, 1440)).Charge("MaskL/Look/Eye", 0.2f, 1.2f).Charge("MaskR/Look/Eye", 0.2f, 1.2f).Say(0.1f, "Charge").Fire(1.2f, "Spin"),
        BossClips.BreakOff(1, 1),

        // The halves part, and something looks out.
        BossClips.Special(1, 2, 4.6f).Stay().Spread("Mask", (0, 0, 0), (1, 0.34f, 0), (3.4f, 0.34f, 0), (3.8f, 0, 0)).Raise("Mask", (0, 0), (1, -9), (3.4f, -9), (3.8f, 0))
            .Fade("Skull/Halo", (0, 0), (1.2f, 0.9f), (3.3f, 0.9f), (3.8f, 0)).Say(0.1f, "Charge").Fire(1.3f, "Ray").Fire(2.5f, "Ray"),
        BossClips.BreakOff(1, 2),

        BossClips.Entry(2, 2.6f).Turn("Crown", (0, 0), (2.4f, 360)).Move("", (0, 0, 0), (1.2f, 0, 0.3f), (1.45f, 0, -0.15f), (2.2f, 0, 0)).Charge("Skull/Halo", 0.4f, 1.4f)
            .Say(0.2f, "Laugh").Say(1.4f, "Roar").Shake(1.4f, 0.5f).At(1.4f, (WKAnimEvent hub) => hub.OnShowModuleHitBox("Skull")),

        BossClips.MainShot(2, 4).Fade("Skull/Halo", (0, 0.3f), (0.8f, 0.8f), (3.2f, 0.8f), (4, 0.3f)).Turn("Skull/Look", (0, 0), (1, 6), (3, -6), (4, 0)).Fire(0.9f, "Petals").Fire(1.8f, "Gaze").Fire(3.2f, "Gaze"),

        // Three screams, each with a way through.
        BossClips.Special(2, 1, 4.8f).Stay().Scale("Skull/Look", (0, 1), (0.9f, 0.8f), (1.1f, 1.2f), (1.7f, 0.9f), (1.9f, 1.2f), (2.5f, 0.9f), (2.7f, 1.2f), (3.3f, 1))
            .Charge("Skull/Halo", 0.1f, 1.1f).Say(0.1f, "Charge").Fire(1.1f, "Scream").Fire(1.9f, "Scream").Fire(2.7f, "Scream").Shake(1.1f, 0.2f),
        BossClips.BreakOff(2, 1),

        // What it throws stands still for a moment, and then does not.
        BossClips.Special(2, 2, 5.2f).Stay().Turn("Crown", (0, 0), (1.2f, -90), (1.4f, 270), (2.6f, 360)).Charge("Skull/Halo", 0.2f, 1.3f).Say(0.1f, "Charge").Fire(1.3f, "Verdict").Fire(2.6f, "Verdict"),
        BossClips.BreakOff(2, 2),

        BossClips.Death(2.8f),
    };
}
