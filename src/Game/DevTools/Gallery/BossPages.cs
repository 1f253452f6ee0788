/*
 * Puts a boss at a chosen phase in front of a harmless, moving player. Each page gives Stage a
 * content slot and a phase counted from 0. Trainer loads the boss and kills phases until the
 * wanted one is reached, while Target and Guns stand in for the player and its weapons, with the
 * usual life cycle methods overridden to do nothing.
 */
namespace Torvane;

/// <summary>The gallery's pages on bosses: each phase of each, with one attack after the other.</summary>
static class BossPages
{
    [GalleryPage("Bosses/Lantern moth 1")]
    static SceneObject Moth1() => Stage("LevelBoss4-1", 0);

    [GalleryPage("Bosses/Lantern moth 2")]
    static SceneObject Moth2() => Stage("LevelBoss4-1", 1);

    [GalleryPage("Bosses/Furnace crab 1")]
    static SceneObject Crab1() => Stage("LevelBoss8-1", 0);

    [GalleryPage("Bosses/Furnace crab 2")]
    static SceneObject Crab2() => Stage("LevelBoss8-1", 1);

    [GalleryPage("Bosses/Furnace crab 3")]
    static SceneObject Crab3() => Stage("LevelBoss8-1", 2);

    [GalleryPage("Bosses/Masked regent 1")]
    static SceneObject Regent1() => Stage("LevelBoss12-1", 0);

    [GalleryPage("Bosses/Masked regent 2")]
    static SceneObject Regent2() => Stage("LevelBoss12-1", 1);

    [GalleryPage("Bosses/Masked regent 3")]
    static SceneObject Regent3() => Stage("LevelBoss12-1", 2);

    [GalleryPage("Bosses/Twin regents")]
    static SceneObject Twins() => Stage("LevelBoss16-1", 0);

    /// <summary>
    /// The target carries the "Player" tag and real Player and PlayerController types, so that code
    /// which looks for either finds it.
    /// </summary>
    static SceneObject Stage(string slot, int phase) => new("Stage")
    {
        new StarBackground(),
        new Field(),
        new SceneObject("Target", at: new(0, -4), tag: "Player") { new Target(), new Guns(), new SpriteRenderer("ships/1/hull") { Order = 9, Size = new(0.64f, 1.5f) } },
        new SceneObject("Trainer") { new Trainer { slot = slot, phase = phase } },
    };

    /// <summary>Flies from side to side, and nothing touches it.</summary>
    sealed class Target : Player
    {
        protected override void OnWake() { }

        protected override void OnEnabled() { }

        protected override void OnBegin() { }

        protected override void OnLateFrame() { }

        protected override void OnDestroyed() { }

        /// <summary>
        /// Swings between x = -2 and 2, once there and back in about 7.9 seconds (2π / 0.8), at a
        /// fixed height.
        /// </summary>
        protected override void OnFrame() => Transform.Position = new(MathF.Sin((float)Time.Now * 0.8f) * 2, -4);
    }

    /// <summary>Its weapons, which are silent.</summary>
    sealed class Guns : PlayerController
    {
        protected override void OnWake() { }

        protected override void OnEnabled() { }

        protected override void OnBegin() { }

        protected override void OnFrame() { }

        protected override void OnLateFrame() { }

        protected override void OnPhysicsStep() { }

        protected override void OnDisabled() { }

        protected override void OnDestroyed() { }
    }

    /// <summary>Brings the boss, fells it up to a phase, and begins anew when it is gone.</summary>
    sealed class Trainer : Component
    {
        public string slot;
        public int phase;

        /// <summary>
        /// Guards against a second boss: OnFrame starts Bring only while this is null, and Bring
        /// fills it before its first wait.
        /// </summary>
        SceneObject wave;

        protected override void OnFrame()
        {
            if (wave == null)
                Run(Bring());
        }

        /// <summary>
        /// The pool is reached through its Instance and not held by this page, so it is destroyed
        /// here by hand.
        /// </summary>
        protected override void OnDestroyed() => QorObjectPool.Instance.Host.Destroy();

        IEnumerator<Wait> Bring()
        {
            wave = Content.Load("DataBossCampaign/" + slot).Make(parent: Transform);
            var boss = wave.InChildren<WKBossController>();
            // Switches off the random choice of attacks, so that they come in order.
            boss.useRandomShot = false;
            yield return 0.5f;
            // Phase 0 kills nothing. For phase 2 the kills come 0.5 and 1 second after loading;
            // the pause between them lets the boss change phase before the next one.
            for (var felled = 0; felled < phase; felled++)
            {
                boss.KillCurrentPhase(false);
                yield return 0.5f;
            }
        }
    }
}
