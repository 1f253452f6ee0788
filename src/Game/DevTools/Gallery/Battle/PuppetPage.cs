/*
 * Plays a boss through a fixed list of calls, showing the name of each one as it is made. A
 * component on the stage builds a fresh boss, waits for him to enter, makes the calls in order
 * with a pause after each, destroys him and starts again. The boss is made for this list: the
 * callback that finishes his design adds the guns, lamps, sounds, smoke and paths that the calls
 * name. The strings in the calls and the names of those objects therefore have to change together.
 */
namespace Torvane;

/// <summary>A boss on strings: one call after the other that a clip can make, with its name. See what one does before you write it into a clip.</summary>
static class PuppetPage
{
    [GalleryPage("Bosses/Puppet")]
    static SceneObject Puppet() => BossPages.Stage(new Strings());

    /// <summary>
    /// The order counts, because all calls go to the same boss and later ones build on earlier
    /// ones: a shot starts before it is stopped, a shield goes up before it comes down. The call
    /// that removes the boss must stay last, since nothing after it would find him. Texts such as
    /// "Lamp 2/Bulb|Blink" name objects, clips or methods that Build, Lamp and Bulb provide.
    /// </summary>
    static readonly (string Name, Action<WKAnimEvent> Call)[] calls =
    [
        ("OnFirePath", static hub => hub.OnFirePath("Guns/Spray")),
        ("OnStopShot", static hub => hub.OnStopShot("Spray")),
        ("OnModuleStartAim", static hub => hub.OnModuleStartAim("OuterL")),
        ("OnModuleStopAim", static hub => hub.OnModuleStopAim("OuterL")),
        ("OnAnimPlay: a barrel of two parts", static hub => hub.OnAnimPlay("Head/Kick")),
        ("OnAnimStop", static hub => hub.OnAnimStop("Head/Kick")),
        ("OnAnimGroupPlay", static hub => hub.OnAnimGroupPlay("Salvo")),
        ("OnAnimGroupStop", static hub => hub.OnAnimGroupStop("Salvo")),
        ("OnPlayAnimator", static hub => hub.OnPlayAnimator("Lamp 1|Spin")),
        ("OnPlayAnimatorAttack", static hub => hub.OnPlayAnimatorAttack("Lamp 2")),
        ("OnSimpleAnimGroupPlay", static hub => hub.OnSimpleAnimGroupPlay("Lamps|Spin")),
        ("OnTriggerAnim", static hub => hub.OnTriggerAnim("Lamp 3|go|true")),
        ("OnRndChildInvoke", static hub => hub.OnRndChildInvoke("Bulb|Blink")),
        ("OnInvoke", static hub => hub.OnInvoke("Lamp 2/Bulb|Blink")),
        ("OnSetEnableAnimator: off", static hub => hub.OnSetEnableAnimator("Lamp 1|false")),
        ("OnSetEnableAnimator: on", static hub => hub.OnSetEnableAnimator("Lamp 1|true")),
        ("OnPlayParticle", static hub => hub.OnPlayParticle("Smoke")),
        ("OnClearEffect", static hub => hub.OnClearEffect("Smoke")),
        ("OnPlayAudioMaxVol", static hub => hub.OnPlayAudioMaxVol("Hum")),
        ("OnFadeOutAudio", static hub => hub.OnFadeOutAudio("Hum")),
        ("OnStopAudio", static hub => hub.OnStopAudio("Hum")),
        ("OnShotSwitchBack", static hub => hub.OnShotSwitchBack()),
        ("OnEngageShield: up", static hub => hub.OnEngageShield(1)),
        ("OnEngageShield: down", static hub => hub.OnEngageShield(0)),
        ("OnSetLayer: its head behind", static hub => hub.OnSetLayer("Head/Look|-1")),
        ("OnSetLayer: and before", static hub => hub.OnSetLayer("Head/Look|8")),
        ("OnDisableScript: a wheel stands", static hub => hub.OnDisableScript("Wheel")),
        ("OnEnableScript: and turns", static hub => hub.OnEnableScript("Wheel")),
        ("OnEnableCollider", static hub => hub.OnEnableCollider("Head|0")),
        ("OnSwitchWaypointList", static hub => hub.OnSwitchWaypointList(1)),
        ("OnSetMoveOffsetY", static hub => hub.OnSetMoveOffsetY(-1.2f)),
        ("OnForceJump", static hub => hub.OnForceJump()),
        ("OnReturnToStart: a second home", static hub => hub.OnReturnToStart(1)),
        ("OnDisableMiniMove: upright from now on", static hub => hub.OnDisableMiniMove()),
        ("OnSetBoolTrue: it laughs", static hub => hub.OnSetBoolTrue(BossClips.ShipIsGone)),
        ("OnSetBoolFalse: and no more", static hub => hub.OnSetBoolFalse(BossClips.ShipIsGone)),
        ("OnActivatePlayerWeapon: no ship may fire", static hub => hub.OnActivatePlayerWeapon(0)),
        ("OnActivatePlayerWeapon: and again", static hub => hub.OnActivatePlayerWeapon(1)),
        ("AlignHPBars", static hub => hub.AlignHPBars()),
        ("FastZero: to the middle, and stays", static hub => hub.owner.wkBossMove.FastZero()),
        ("SetAngry: it burns with rage", static hub => hub.owner.SetAngry(true)),
        ("SetAngry: and calms down", static hub => hub.owner.SetAngry(false)),
        ("StartShotTutorial", static hub => hub.owner.StartShotTutorial()),
        ("ModifiHpByDefficultLevel: a fifth more health", static hub => hub.owner.ModifiHpByDefficultLevel()),
        ("A wound below its share ends the phase", Wound),
        ("DebugObjBossDes: gone at once", static hub => hub.owner.DebugObjBossDes()),
    ];

    /// <summary>
    /// Takes the head's full health away in one blow, which is sure to pass the share of 0.7 that
    /// Build sets as percToChangePhase. Damage is enabled first, so the blow does not depend on
    /// whether the phase has opened the head.
    /// </summary>
    static void Wound(WKAnimEvent hub)
    {
        var head = hub.GetObject("Head").Get<WKBaseModule>();
        head.enableDamage = true;
        head.AddHealth(-head.maxHp, DamageType.Pure);
    }

    static SceneObject Build() => new BossDesign("Puppet")
    {
        Parts = BodyPlans.Fortress("plan-hub", "steel"),
        Phases = [[BossAttacks.Aim("Inner") with { Rest = 5 }], [BossAttacks.Aim("Head") with { Rest = 5 }]],
        Finish = static (boss, body) =>
        {
            var hub = boss.animEvent;
            boss.hp = boss.maxHp = 1000;
            BossKit.GiveShield(boss, body, default);
            Add(new("Hum") { new AudioSource { Clip = "Stunned", Loop = true } });
            var spray = new QorSpiralShot
            {
                _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 60, _BulletSpeed = 2, _ShiftAngle = 14, _BetweenDelay = 0.06f, _InitialPooling = false,
            };
            Add(new("Guns") { new SceneObject("Spray") { spray } });
            // Appends to the shots that the design already has, so that those stay known to the
            // hub.
            hub.baseShots = [.. hub.baseShots, spray];
            var lesson = new QorCircleShot { _BulletPrefab = EnemyBulls.Orb, _BulletNum = 12, _BulletSpeed = 1.6f, _InitialPooling = false };
            // Neither starts by itself nor repeats, so the lesson stays silent until a call asks
            // for it.
            boss.QorShotCtrl = new() { _StartOnAwake = false, _Loop = false, _ShotList = [new(lesson, 1)] };
            Add(new("Lesson") { lesson, boss.QorShotCtrl });
            body.Transform.Find("OuterL").Host.Add(new WKModuleAim { minAngle = -60, maxAngle = 60, offset = 180 });

            var head = body.Transform.Find("Head");
            head.Host.Get<WKBaseModule>().percToChangePhase = 0.7f;
            var sleeve = new SceneObject("Sleeve", at: new(0, -0.9f)) { new SpriteRenderer(0.4f, 0.3f, Color.Hex("#8AA0B8")) { Order = 10 } };
            // The barrel and its sleeve move together but not equally far: the barrel from -0.35
            // to -0.6, the sleeve from -0.75 to -0.9. Both objects are placed at their end values
            // below, so they look right before the first kick as well.
            var kick = new WKAnimFire
            {
                from = new(0, -0.35f), to = new(0, -0.6f), targetSub = sleeve.Transform,
                fromSub = new(0, -0.75f), toSub = new(0, -0.9f), duration = 0.5f, loops = 3,
            };
            head.Host.Add(new SceneObject("Kick", at: new(0, -0.6f)) { kick, new SpriteRenderer(0.26f, 0.8f, Color.Hex("#5A6E88")) { Order = 9 } });
            head.Host.Add(sleeve);
            // The group plays the same kick object that "Head/Kick" names, so both pairs of calls
            // move one and the same barrel.
            Add(new("Salvo") { new WKAnimGroup { anims = [new() { anim = kick, afterDelay = 0.7f }], loop = true } });

            var smoke = new Particles("engine/smoke")
            {
                PlayOnEnable = false, Loop = false, Duration = 3, Rate = 30, Lifetime = 2,
                Speed = (0.4f, 1), Size = (0.3f, 0.7f), From = Emitter.Circle(0.6f), Order = 12,
            };
            Add(new("Smoke") { smoke, new WKAutoClearEffect { ps = smoke } });
            Add(new("Wheel", at: new(0, 1.5f))
            {
                new WKSpin { speed = 120 }, new WKAnchor(), new SpriteRenderer("bosses/plan-hub") { Order = 3, Size = new(0.7f) },
            });
            SceneObject[] lamps = [Lamp(1), Lamp(2), Lamp(3)];
            Array.ForEach(lamps, lamp => Add(lamp));
            // Ties the first lamp to the third. Refresh comes last, once the mirror has its target
            // and sits on its lamp.
            var mirror = new WKAttachWingInvert { target = lamps[2].Transform };
            lamps[0].Add(mirror);
            mirror.Refresh();
            // Taken from the lamps in their order. The group on the next line copies this list, so
            // it has to be filled first.
            hub.childAnims = Array.ConvertAll(lamps, static lamp => lamp.Get<Animator>());
            Add(new("Lamps") { new WKSimpleAnimGroup { anims = [.. hub.childAnims] } });

            var mover = boss.wkBossMove;
            var (home, low) = (BossKit.Way(new Vector2(-1.8f, 1.5f)), BossKit.Way(new(-1.5f, 1), new(1.5f, 1)));
            // Both paths hang under the boss's parent and not under the boss, so their points do
            // not travel with him as he moves.
            boss.Transform.Parent.Host.Add(home);
            boss.Transform.Parent.Host.Add(low);
            // Index 0 stays the home that he already has and index 1 is the new one, which is what
            // OnReturnToStart(1) asks for. The lists below follow the same rule: 0 copies his
            // present path, 1 is the low one for OnSwitchWaypointList(1).
            mover.oriPoints = [mover.oriPoint, home.Transform[0]];
            mover.waypointLists = [new() { waypoints = [.. mover.listtranform] }, new() { waypoints = [.. low.Transform.GetChildren()] }];

            SceneObject Add(SceneObject thing)
            {
                body.Add(thing);
                return thing;
            }
        },
    }.Build();

    /// <summary>
    /// Lamps 1, 2 and 3 stand at x = -1, 0 and 1. Rest repeats until the trigger "go" leads to
    /// Attack; Spin has no way in from Rest and must be played by name. Both return to Rest at
    /// their end. The clips find their part by the name "Bulb", so the child must keep it.
    /// </summary>
    static SceneObject Lamp(int number) => new("Lamp " + number, at: new(number - 2, -1.7f))
    {
        new WKAnimEvent(),
        new Animator
        {
            new Clip("Rest", 1, loop: true).To("Attack", If.Pulled("go")),
            new Clip("Attack", 0.8f).Scale("Bulb", (0, 1), (0.2f, 2), (0.8f, 1)).Next("Rest"),
            new Clip("Spin", 0.8f).Turn("Bulb", (0, 0), (0.8f, 360)).Next("Rest"),
        },
        new SceneObject("Bulb") { new Bulb(), new SpriteRenderer("bosses/plan-bulb") { Order = 9, Size = new(0.5f) } },
    };

    sealed class Bulb : Component
    {
        /// <summary>
        /// Reached by its name in the texts of OnInvoke and OnRndChildInvoke, so a new name has to
        /// be written there too. It hides only the picture, for 0.4 seconds, and leaves the object
        /// itself active.
        /// </summary>
        public void Blink()
        {
            Get<SpriteRenderer>().On = false;
            After(0.4f, () => Get<SpriteRenderer>().On = true);
        }
    }

    sealed class Strings : Component
    {
        /// <summary>
        /// Entry is the pause for the boss to arrive and is used again after the last call; Each
        /// follows every call. With 46 calls a round takes 5 + 46 * 2 + 5 + 1 = 103 seconds.
        /// </summary>
        const float Entry = 5, Each = 2;

        protected override void OnBegin() => Run(Pull());

        /// <summary>
        /// Takes the bullet pool down with the page, so that its object does not outlive the boss
        /// who fired from it.
        /// </summary>
        protected override void OnDestroyed() => QorObjectPool.Instance.Host.Destroy();

        IEnumerator<Wait> Pull()
        {
            var label = new Label("", 30, Ink.Ice, 700, 40);
            // Added once, outside the loop and beside the boss, so the name stays when a boss is
            // destroyed and only its text changes.
            Host.Add(new SceneObject("Name", at: new(0, -2.4f), scale: 0.01f) { label });
            while (true)
            {
                // A new boss for each round, because the calls leave lasting marks, such as a
                // raised health or a changed path, and the last one removes him.
                var whole = Build().Place(Transform);
                var boss = whole.InChildren<WKBossController>();
                yield return Entry;
                foreach (var (name, call) in calls)
                {
                    label.Text = name;
                    call(boss.animEvent);
                    yield return Each;
                }
                yield return Entry;
                whole.Destroy();
                yield return 1;
            }
        }
    }
}
