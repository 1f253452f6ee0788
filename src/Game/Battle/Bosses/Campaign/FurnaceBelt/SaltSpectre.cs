/*
 * Builds the boss design for level 96, and the cloak, dust and false figures that its hiding
 * needs. Finish makes two looks: one worn by the boss and faded by the cloak, the other worn by
 * both figures and faded by Mirage. The attack Hide only cloaks the boss in the first phase;
 * afterwards it goes through Mirage.Shuffle, which moves the boss while it is hidden and sets the
 * figures at the places left over.
 */
namespace Torvane;

/// <summary>
/// The boss of level 96: veils of salt. It is gone again and again, and only the lights before its shots tell where it is; without its hands it
/// comes back three times at once, and only one has a heart.
/// </summary>
static class SaltSpectre
{
    /// <summary>
    /// Five rows of five characters. The spaces at the beginning and end keep the columns in line,
    /// so they have to stay.
    /// </summary>
    const string Skull = " *** \n*****\n* * *\n*****\n * * ";

    /// <summary>
    /// The two hands have 0.21 each and the head 0.58, together 1. The core has no area and no
    /// share; it only serves as a muzzle.
    /// </summary>
    [Boss(96)]
    static BossDesign Design(int difficulty) => new("SaltSpectre")
    {
        Light = "#D08AFF",
        Size = new(2.2f, 2.8f),
        Parts =
        [
            new("Train", "salt-veil", 0.5f, 0.25f, 0) { Twice = true, Turn = 30, Sway = (5, 2.9f) },
            new("Veil", "salt-veil", 0.24f, 0.1f, 2) { Twice = true, Turn = 9, Sway = (4, 2.3f) },
            new("Hem", "salt-veil", -0.1f, 0, 4) { Size = 0.9f, Sway = (4, 1.9f) },
            new("Hand", "salt-hand", 1.4f, 0.1f, 8)
            {
                Twice = true, Area = new(0, -0.5f, 1.1f, 1.4f), Phase = 0, Share = 0.21f, Muzzle = new(0, -1.1f), Sway = (6, 2.6f),
            },
            new("Core", "salt-core", 0, -0.55f, 9) { Muzzle = new(0, 0), Beat = (0.12f, 0.9f) },
            new("Head", "salt-face", 0, 0.55f, 12) { Area = new(0, -0.35f, 0.95f), Phase = 1, Share = 0.58f, Muzzle = new(0, 0), Sway = (3, 3.1f) },
        ],
        Phases =
        [
            [BossAttacks.Needles("Hand"), Hide("Hand", difficulty).Then(BossAttacks.Aim("Hand")), BossAttacks.Tide("Hand")],
            [BossAttacks.Aim("Head"), Hide("Core", difficulty), BossAttacks.Swirl("Core"), BossAttacks.Stamp("Head", Skull)],
        ],
        Finish = (boss, body) =>
        {
            var salt = BossKit.Temper(difficulty).Copy(); // the cloak fades it
            // All sprites without a look of their own now share this one, so a single change of
            // its tint fades the whole boss. The figures go under the root, not the body, and keep
            // theirs.
            Wear(body, salt);
            var dust = new SceneObject("Dust", active: false)
            {
                new Particles("engine/star")
                {
                    Rate = 26, From = Emitter.Box(2.4f, 2), Lifetime = (0.6f, 1.1f), Speed = 0.1f, Gravity = new(0, -0.7f), Size = (0.08f, 0.2f),
                    Colors = new Gradient(Color.White, Color.Hex("#C8A8F0")).Fade((0, 0), (0.3f, 0.9f), (1, 0)), Look = BossKit.Light, Order = 15,
                },
            };
            var sound = new AudioSource { Clip = "Cloak", Volume = 0.8f };
            // The dust is made inactive and is switched on by the cloak. Hide has to outlast
            // autoDisengage: 2.4 against 2 at difficulty 3, otherwise 1.8 against 1.6.
            boss.cloak = new()
            {
                boss = boss, mat = salt, duration = 0.7f, minAlpha = 0.03f, autoDisengage = difficulty == 3 ? 2 : 1.6f, enableOnCloak = [dust], aSrc = sound,
            };
            // At first it can be hit by whoever remembers where it was; at its hardest it hides whenever it likes.
            (boss.cloak.getHitCloaked, boss.cloak.randomAutoCloak) = (difficulty == 1, difficulty == 3 ? [9, 13] : []);
            if (difficulty == 3) // nobody who has learned its ways finds it by them
                (boss.wkBossMove.randomRadius, boss.wkBossMove.randomRadiusMinDistance) = (1.2f, 0.9f);
            body.Add(new SceneObject("Cloak") { sound, boss.cloak, dust });
            var root = boss.Transform.Parent.Host;
            // A second copy, so that the fading of the figures and that of the cloak don't
            // overwrite each other's tint. It starts at 0, with the figures unseen.
            var look = salt.Copy();
            look.Tint = look.Tint.Fade(0);
            // Mirage has three places, so there must be two figures: if the boss goes to place 1,
            // they take 2 and 0. It moves the root first and then gives the figures world
            // positions, as they are children of that root.
            var mirage = new Mirage
            {
                cloak = boss.cloak, stage = root.Transform, look = look, figures = [Figure(look), Figure(look)], fires = new() { boss = boss },
            };
            // On the boss's own object, because Hide looks for it there, and because the figures
            // are to vanish when that object is disabled.
            boss.Host.Add(mirage);
            boss.Host.Add(mirage.fires);
            foreach (var figure in mirage.figures)
                root.Add(figure);
        },
    };

    static BossAttack Hide(string from, int difficulty) => BossAttacks.Do(from, static hub =>
    {
        // Shuffle does nothing if the boss is already cloaked, as it can be by its random cloaking
        // at difficulty 3; it then stays at its place.
        if (hub.owner.currentPhase == 0)
            hub.owner.cloak.Engage();
        else
            hub.owner.Get<Mirage>().Shuffle();
    }) with
    { Gesture = Gestures.Sway, Warning = 0.7f, Lasts = difficulty == 3 ? 2.4f : 1.8f, Rest = 0.3f };

    /// <summary>The same veils, and no heart.</summary>
    static SceneObject Figure(Look look)
    {
        // It has pictures and an animator but no collider or module, so there is nothing to hit.
        // The offsets repeat those of Veil and Head in the design and must follow them. Mirage
        // switches it on at the first move.
        var figure = new SceneObject("Figure", active: false)
        {
            BossKit.Picture("Veil", "salt-veil", new(0.24f, 0.1f), 2), BossKit.Picture("Other", "salt-veil", new(-0.24f, 0.1f), 2, isLeft: true),
            BossKit.Picture("Head", "salt-face", new(0, 0.55f), 12),
            new Animator
            {
                new Clip("Float", 2.6f, loop: true).Turn("Veil", (0, 6), (1.3f, 14), (2.6f, 6)).Turn("Other", (0, -14), (1.3f, -6), (2.6f, -14))
                    .Move("Head", (0, 0, 0.55f), (1.3f, 0, 0.64f), (2.6f, 0, 0.55f)),
            },
        };
        Wear(figure, look);
        return figure;
    }

    static void Wear(SceneObject thing, Look look)
    {
        // Inactive ones count too, since a figure is still switched off when it is dressed. A
        // sprite that already has a look keeps it.
        foreach (var sprite in thing.AllInChildren<SpriteRenderer>(inactive: true))
            sprite.Look ??= look;
    }
}
