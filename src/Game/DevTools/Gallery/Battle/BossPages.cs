/*
 * Puts bosses on show in the gallery. Most pages call Stage with a data slot and a phase count; it
 * builds a battlefield with a moving target tagged "Player" and adds a Trainer. On its first frame
 * the Trainer loads the boss, then kills phases until the wanted one is reached or, given a time,
 * one after another. The tuning page adds a panel that stays hidden until Tuner finds a boss to
 * hand to it. Other pages only lay portraits or bare bodies out in a grid and start no fight.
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

    /// <summary>
    /// The title counts phases from 1 and the argument from 0, because the argument is the number
    /// of phases to kill first: 2 here shows the third.
    /// </summary>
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

    /// <summary>What is left when one of the twins has fallen.</summary>
    [GalleryPage("Bosses/Last regent")]
    static SceneObject LastRegent() => Stage("LevelBoss16-1", 0, isWidowed: true);

    /// <summary>That of the level that the command line names, through all its phases.</summary>
    [GalleryPage("Bosses/One")]
    static SceneObject One() => Stage($"LevelBoss{Math.Max(LaunchOptions.Current.Level, LevelManager.BossEvery)}-1", 0, eachPhase: 22);

    /// <summary>The boss of that level as the harder difficulties have him.</summary>
    [GalleryPage("Bosses/Hard one")]
    static SceneObject HardOne() => Stage($"LevelBoss{Math.Max(LaunchOptions.Current.Level, LevelManager.BossEvery)}-2", 0, eachPhase: 22);

    /// <summary>
    /// The end of the slot picks the variant: -1, -2 for the harder one, -3 here. Math.Max raises a
    /// level below BossEvery to BossEvery, so a small number still leads to a boss slot; a higher
    /// number is used as given and so must itself belong to a boss.
    /// </summary>
    [GalleryPage("Bosses/Crazy one")]
    static SceneObject CrazyOne() => Stage($"LevelBoss{Math.Max(LaunchOptions.Current.Level, LevelManager.BossEvery)}-3", 0, eachPhase: 22);

    /// <summary>The same, with sliders for the health of each part and the boss's tempo.</summary>
    [GalleryPage("Bosses/Tuning")]
    static SceneObject Tuning()
    {
        // Created before the canvas because the controls below bind to its handlers and store
        // themselves in its fields through Out.
        var edit = new WKBossEdit_BossInfo();
        var fight = new WKSetBoss { levelScene = Math.Max(LaunchOptions.Current.Level, LevelManager.BossEvery) };
        var canvas = new Canvas("Panel", order: 20)
        {
            new Column(4)
            {
                new Label("", 18, Ink.Ice, 330, 26).Out(out edit.txtSliderHP), new SliderBar(330, 1, edit.OnSliderHPChange, 0.1f, 5).Out(out edit.sliderHP),
                new Label("", 18, Ink.Ice, 330, 26).Out(out edit.txtSliderAnim),
                new SliderBar(330, 1, edit.OnSliderAnimChange, 0.2f, 3).Out(out edit.sliderAnim),
                new Label("", 18, Ink.Ice, 330, 26).Out(out edit.txtSliderBullet),
                new SliderBar(330, 1, edit.OnSliderBulletChange, 0.2f, 3).Out(out edit.sliderBullet),
            }.At(-170, -330),
            new InputField(320, 60).At(180, -300).Out(out edit.ifExport),
            new SmallButton("EXPORT", edit.OnExport).At(90, -380),
            new SmallButton("FIGHT", fight.Load).At(270, -380),
        };
        canvas.Host.Add(edit);
        canvas.Host.Add(fight);
        // The panel starts hidden, together with edit and fight, which sit on the same object; no
        // boss exists yet for the sliders to act on.
        canvas.Host.SetActive(false);
        var page = Stage($"LevelBoss{Math.Max(LaunchOptions.Current.Level, LevelManager.BossEvery)}-1", 0, eachPhase: 60);
        page.Add(new SceneObject("Camera") { new Camera() });
        page.Add(canvas.Host);
        // The Tuner needs an object of its own: on the hidden panel it would be inactive too and
        // could never open it.
        page.Add(new SceneObject("Tuner") { new Tuner { edit = edit, panel = canvas.Host } });
        return page;
    }

    /// <summary>All of them side by side: none may look like another.</summary>
    [GalleryPage("Bosses/All")]
    static SceneObject All()
    {
        const int Columns = 5;
        var page = new Canvas("All") { new PageBackground() };
        var place = 0;
        for (var level = LevelManager.BossEvery; level <= SyncDataUtil.MAX_LEVEL; level += LevelManager.BossEvery)
            if (Content.Exists($"DataBossCampaign/LevelBoss{level}-1"))
            {
                // The place advances only for a level whose data exists, so the grid has no gaps.
                // X is worked out before the increment in Y, so both use the same place: place 6
                // gives 6 % 5 * 140 - 280 = -140 and 480 - 1 * 108 = 372.
                var at = new Vector2(place % Columns * 140 - 280, 480 - place++ / Columns * 108);
                page.Add(Portrait.OfBoss($"DataBossCampaign/LevelBoss{level}-1", 132, 96).At(at.X, at.Y));
                page.Add(new Label($"{level}", 18, Ink.Ice, width: 60, height: 24).At(at.X - 50, at.Y + 44));
            }
        return page.Host;
    }

    [GalleryPage("Bosses/Small ones")]
    static SceneObject SmallOnes()
    {
        const int Columns = 4;
        var page = new Canvas("All") { new PageBackground() };
        // Slots count from FirstMiniBoss + 1, hence the extra 1 on the zero-based index. Four fit
        // in a row: i = 5 lands at 1 * 172 - 258 = -86 and 400 - 190 = 210.
        for (var i = 0; i < MiniBossMode.Bosses; i++)
            page.Add(Portrait.OfBoss($"{LevelManager.Bosses}{LevelManager.FirstMiniBoss + i + 1}-1", 150, 150).At(i % Columns * 172 - 258, 400 - i / Columns * 190));
        return page.Host;
    }

    /// <summary>The one whose number the command line names as a level.</summary>
    [GalleryPage("Bosses/Small one")]
    static SceneObject SmallOne() => Stage($"LevelBoss{LevelManager.FirstMiniBoss + Math.Clamp(LaunchOptions.Current.Level, 1, MiniBossMode.Bosses)}-1", 0);

    /// <summary>The builds that the kit has, bare.</summary>
    [GalleryPage("Bosses/Builds")]
    static SceneObject Builds()
    {
        var page = new SceneObject("Builds") { new StarBackground() };
        BossPart[][] plans =
        [
            BodyPlans.Wings("moth-head", "orchid"), BodyPlans.Shell("thorn-head"),
            BodyPlans.Mask("regent-skull", "crimson"), BodyPlans.Bloom(), BodyPlans.Serpent("thorn-head", "crimson"),
            BodyPlans.Wheel(palette: "steel"), BodyPlans.Fortress("plan-hub", "ember"), BodyPlans.Jaw("plan-plate", "bone"), BodyPlans.Core(palette: "night"),
        ];
        for (var i = 0; i < plans.Length; i++)
        {
            // The design gets two phases that both aim from the last part of the plan, so a plan
            // must have at least one part. Only the object that carries the WKAnimEvent is kept
            // from the built boss; the search includes inactive children.
            var body = new BossDesign("Build") { Parts = plans[i], Phases = [[BossAttacks.Aim(plans[i][^1].Name)], [BossAttacks.Aim(plans[i][^1].Name)]] }
                .Build().InChildren<WKAnimEvent>(inactive: true).Host;
            // Modules and animator are switched off so that the body stands still and does not
            // attack.
            foreach (var module in body.AllInChildren<WKBaseModule>(inactive: true))
                module.On = false;
            body.InChildren<Animator>(inactive: true).On = false;
            // Detached from the built boss and moved to the origin, so that the Place object alone
            // decides where it stands and how large it is.
            body.Transform.SetParent(null);
            body.Transform.LocalPosition = default;
            page.Add(new SceneObject("Place", at: new(i % 3 * 2.4f - 2.4f, 3.6f - i / 3 * 3.2f), scale: 0.46f) { body });
        }
        return page;
    }

    internal static SceneObject Stage(string slot, int phase, float eachPhase = 0, bool isWidowed = false) => Stage(new Trainer
    {
        slot = slot, phase = phase, eachPhase = eachPhase, isWidowed = isWidowed,
    });

    /// <param name="trainer">Brings who is shown.</param>
    internal static SceneObject Stage(Component trainer)
    {
        // One instance serves twice: as the playerCtrl of the Target and as a component on the
        // same object.
        var guns = new Guns();
        return new("Stage")
        {
            new StarBackground(),
            new Field(),
            Content.Load("Battle/Attacks").Build(),
            new SceneObject("Target", at: new(0, -4), tag: "Player")
            {
                new Target { playerCtrl = guns, col2D = new CircleCollider(0.1f) }, guns,
                new SpriteRenderer("ships/1/hull") { Order = 9, Size = new(0.64f, 1.5f) },
            },
            new SceneObject("Trainer") { trainer },
        };
    }

    /// <summary>Opens the panel when there is a boss to tune, and shows the sliders of the parts that fight now.</summary>
    sealed class Tuner : Component
    {
        /// <summary>
        /// Must be set, like panel, before the first frame, since OnFrame reads both without a
        /// check.
        /// </summary>
        public WKBossEdit_BossInfo edit;
        public SceneObject panel;

        protected override void OnFrame()
        {
            // The list may still be null before the panel has filled it, and single entries may be
            // null as well. A row shows only while its module belongs to the boss's current phase.
            foreach (var info in edit.moduleInfos ?? [])
                info?.Host.SetActive(info.module.myPhase == edit.boss.currentPhase);
            // The list pattern fails on a null list as well as an empty one, so boss is read only
            // when there is one. Waiting for the clip P0_S0 delays the panel until the boss has
            // reached that state.
            if (panel.ActiveSelf || WKBossController.instances is not [var boss, ..] || boss.currentClipName != "P0_S0")
                return;
            // Assigned before the panel is activated, so that whatever wakes on it already finds
            // its boss.
            edit.boss = boss;
            panel.SetActive(true);
        }
    }

    /// <summary>Flies from side to side, and nothing touches it.</summary>
    sealed class Target : Player
    {
        /// <summary>
        /// None of these overrides calls its base, so whatever Player does at these moments is left
        /// out, and only the flight below remains.
        /// </summary>
        protected override void OnWake() { }

        protected override void OnEnabled() { }

        protected override void OnBegin() { }

        protected override void OnLateFrame() { }

        protected override void OnDestroyed() { }

        /// <summary>
        /// The sine keeps X between -2 and 2; one full sweep takes 2π / 0.8, about 7.9 seconds.
        /// </summary>
        protected override void OnFrame() => Transform.Position = new(MathF.Sin((float)Time.Now * 0.8f) * 2, -4);
    }

    /// <summary>Its weapons, which are silent.</summary>
    sealed class Guns : PlayerController
    {
        /// <summary>
        /// The empty overrides give the target a controller to refer to without running the base
        /// class's own steps.
        /// </summary>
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
        /// <summary>
        /// How many phases to kill before the show begins; 0 leaves the boss as it arrives.
        /// </summary>
        public int phase;
        public float eachPhase; // seconds; 0 stays in one
        public bool isWidowed;  // the other of its pair is dead

        /// <summary>
        /// The loaded fight. Nothing here sets it back to null, so starting anew relies on a
        /// destroyed object comparing equal to null.
        /// </summary>
        SceneObject wave;

        protected override void OnFrame()
        {
            if (wave == null)
                Run(Bring());
        }

        /// <summary>
        /// The pool has a host of its own outside this page, so it is destroyed here along with the
        /// objects it keeps.
        /// </summary>
        protected override void OnDestroyed() => QorObjectPool.Instance.Host.Destroy();

        IEnumerator<Wait> Bring()
        {
            // Set ahead of the first yield, or OnFrame would still see null on the next frame and
            // bring a second boss.
            wave = Content.Load("DataBossCampaign/" + slot).Make(parent: Transform);
            yield return 0.5f;
            // A boss of this kind has no phases to kill: after eachPhase its health drops to 1, so
            // the next hit can finish it. phase and isWidowed are not read on this path.
            if (wave.InChildren<BaseBoss>() is { } magician)
            {
                yield return eachPhase;
                magician.enemy.health = 1;
                yield break;
            }
            if (wave.InChildren<WKBossController>() is not { } boss)
                yield break;
            // Without random shots the attacks come in a fixed order.
            boss.useRandomShot = false;
            // The boss found first is hidden and its sibling is told of the death. The variable
            // still points to the hidden one, which is harmless because the page that asks for
            // this passes 0 for both phase and eachPhase, so neither loop below runs.
            if (isWidowed)
            {
                boss.Transform.Parent.Host.SetActive(false);
                boss.sibling.OnSiblingDies(boss);
            }
            for (var felled = 0; felled < phase; felled++)
            {
                // The pause after each kill lets the boss enter its next phase before that one is
                // killed too.
                boss.KillCurrentPhase(false);
                yield return 0.5f;
            }
            // Ends at once when eachPhase is 0, which keeps the boss in its phase. Otherwise it
            // runs until the boss is gone.
            while (eachPhase > 0 && boss != null)
            {
                yield return eachPhase;
                boss.KillCurrentPhase(false);
            }
        }
    }
}
