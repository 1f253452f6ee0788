/*
 * Sets up a boss fight in three phases whose special attacks strike a marked place. Web and Hush
 * both go through Throw, which marks where the ship is and, after Sign seconds, moves a shared
 * spinneret there and uses one of its skills. Finish builds that spinneret with the web template
 * and the silence zone, so it has to run before either attack. It also hides the cables until the
 * entrance clip starts.
 */
using Torvane.Torm;

namespace Torvane;

/// <summary>
/// The boss of level 196: it hangs on cables, and does not want to be heard. Its horns throw webs, each wider than the last; through the bars of its
/// cage it silences guns; then the heart is open. On Crazy the silence comes in pulses.
/// </summary>
static class HeartOfRust
{
    /// <summary>
    /// Time to leave the mark. It sets the life of the mark, the delay of the skill and the length
    /// of the attack, which runs 0.6 s longer.
    /// </summary>
    const float Sign = 1.3f;

    [Boss(196)]
    static BossDesign Design(int difficulty) => new("HeartOfRust")
    {
        Light = "#FFB070",
        Size = new(3, 2.6f),
        Way = [new(0, 2.6f), new(-0.6f, 2.9f), new(0.6f, 2.9f), new(0, 2.3f)],
        Pace = 0.9f,
        Parts =
        [
            new("Rope", "rust-cable", 0.2f, 0.75f, 0) { Twice = true, Turn = 26, Sway = (2, 3.1f) },
            new("Cable", "rust-cable", 0.45f, 0.55f, 1) { Twice = true, Sway = (2, 2.6f) },
            new("Horn", "rust-valve", 0.7f, 0.25f, 3)
            {
                Twice = true, Turn = 16, Area = new(0.74f, -0.5f, 0.75f, 0.9f), Phase = 0, Share = 0.09f, Muzzle = new(0.76f, -0.85f), Sway = (5, 2.2f),
            },
            new("Pipe", "rust-valve", 0.35f, -0.45f, 4)
            {
                Twice = true, Turn = -18, Size = 0.85f, Area = new(0.64f, -0.42f, 0.65f, 0.8f),
                Phase = 0, Share = 0.09f, Muzzle = new(0.65f, -0.72f), Sway = (6, 1.8f),
            },
            new("Heart", "rust-heart", 0, 0, 7) { Area = new(0, 0, 0.78f), Phase = 2, Share = 0.4f, Muzzle = new(0, -0.09f), Beat = (0.07f, 1) },
            new("Cage", "rust-cage", 0.02f, 0, 11) { Twice = true, Area = new(0.48f, 0, 0.9f, 1.9f), Phase = 1, Share = 0.12f, Muzzle = new(0.45f, -0.2f) },
        ],
        Phases =
        [
            [BossAttacks.Aim("Horn"), Web, BossAttacks.Tide("Pipe"), BossAttacks.Status("Heart", EnemyBulls.Jam)],
            [BossAttacks.Needles("Cage", 4), Hush, BossAttacks.Burst("Heart")],
            [BossAttacks.Dust("Heart"), BossAttacks.Petals("Heart"), Web.Then(BossAttacks.Aim("Heart", 5)), Hush.Then(BossAttacks.Ring("Heart"))],
        ],
        Finish = (boss, body) =>
        {
            // The cage and the heart can't be hit while the horns and pipes are still being
            // fought.
            foreach (var later in boss.phase1Objs.Concat(boss.phase2Objs))
                later.hitBox.On = false;
            // They lead out of every picture of it.
            foreach (var rope in new[] { "RopeR/Look", "RopeL/Look", "CableR/Look", "CableL/Look" })
            {
                body.Transform.Find(rope).Host.SetActive(false);
                // The variable of a foreach is new in each round, so each of the four handlers
                // shows its own cable.
                body.Get<Animator>().Clips.Find(static clip => clip.Name == "P0_In").At(0, (WKAnimEvent hub) => hub.OnEnableObject(rope));
            }
            var silence = UnlitTemplates.SilentZone("Silence", 1.7f, difficulty == 3 ? 4 : 1);
            silence.SetActive(false);
            var skill = silence.Get<SilentSkill>();
            // The boss keeps this one zone and uses it again for every Hush, so it must not wander
            // off into a pool.
            skill.autoPushToPool = false;
            // The zone is a child of the spinneret and so moves with it to the marked place.
            body.Add(new SceneObject("Spinneret") { new Boss196AnimEvent { globalWeb = Content.Load("Bosses/RustWeb"), silentSkill = skill }, silence });
        },
    };

    /// <summary>
    /// The second throw comes 1.6 s after the first, later than Sign (1.3 s), so the shared
    /// spinneret has done the first before it is needed again.
    /// </summary>
    static BossAttack Web => Throw("Horn", 0) with { Times = 2, Between = 1.6f };

    static BossAttack Hush => Throw("Cage", 1);

    /// <summary>Marks the ship's place, and something happens there.</summary>
    static BossAttack Throw(string from, int skill) => BossAttacks.Do(from, hub =>
    {
        // Without a ship there is no place to mark, and the attack passes with no effect.
        if (PlayerController.Instance is not { } ship)
            return;
        var spinneret = hub.InChildren<Boss196AnimEvent>();
        // Taken now and not when the skill fires: a ship that moves off the mark in time is
        // missed.
        var at = ship.Transform.Position;
        PoolUtils.Despawn(PoolUtils.Spawn("SilenceMark", at), Sign);
        spinneret.After(Sign, () =>
        {
            spinneret.Transform.Position = at;
            spinneret.UsingSkill(skill);
        });
        SoundManager.instance.PlaySoundFx("Lock On", 0.7f);
    }) with
    { Gesture = Gestures.Slam, Lasts = Sign + 0.6f };

    [Template("Bosses/RustWeb")]
    static SceneObject RustWeb()
    {
        // Seconds until the whole web is despawned, strand and flash included.
        const float Hanging = 4.6f;
        var flash = new Particles("engine/ring")
        {
            PlayOnEnable = false, Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.4f, Size = 1.4f,
            Sizes = new() { { 0, 0.2f }, { 1, 1 } }, Colors = new Gradient(Color.White, Color.Hex("#E89A6A")).Fade((0, 1), (1, 0)),
            InWorld = false, Look = BossKit.Light, Order = 20,
        };
        var strand = Content.Load("Pools/SpiderWeb").Build();
        strand.Get<EffectRelease>().On = false; // it goes with the whole
        return new("RustWeb", scale: 1.7f)
        {
            new WKEBullExplosion { disableDelay = Hanging, useDespawn = true, ps = flash }, new SceneObject("Flash") { flash }, strand,
        };
    }
}
